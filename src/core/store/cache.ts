import { clearTexts } from './storage'

type Keys = Record<'local' | 'session', readonly string[]>

/**
 * The choices made on this device, its library with the menus, what fills the homes at once, how often permissions
 * were asked for, and what happens once a run.
 */
const ofDevice: Keys = {
  local: [
    'uuid', 'shenghe_Status', 'footerdata', 'theme_color', 'lang', 'mode_version', 'iconlink', 'fontSizePer', 'recommendation', 'indexList',
    'advertisement', 'advertisementZh', 'activeList', 'activeListZh', 'bookListOne', 'bookListOneZh', 'prizeList_index', 'prizeList_indexZh',
    'langNewArr', 'childIndex', 'childFooterList', 'padHpIndex', 'evpiList', 'indexBanner', 'indexJptj', 'indexMyll', 'indexAudiotj', 'indexJx',
    'allMenu', 'devicecode', 'firstIndex', 'firstCamera', 'firstRecorder', 'firstStorage', 'firstDevice',
  ],
  session: ['firstOpen', 'lentChecked'],
}

const ofReader: Keys = {
  local: [
    'userInfoMemberId', 'userInfos', 'selectLibraryList', 'Defaultaddress', 'EVPI', 'outUserInfo', 'bookListTwomn', 'bookListTwozh', 'audibleListMn', 'audibleListZh',
    'books', 'quizzesWon', 'openPayments',
  ],
  session: ['allBookHistory', 'zBookHistory'],
}

function clearBut(...kept: Keys[]) {
  clearTexts(localStorage, kept.flatMap(({ local }) => local))
  clearTexts(sessionStorage, kept.flatMap(({ session }) => session))
}

/** Removes the copies that are fetched again. A key that can't be belongs to one of the lists above. */
export const clearStored = () => clearBut(ofDevice, ofReader)

/** Removes all that a reader left on the device. */
export const forgetReader = () => clearBut(ofDevice)
