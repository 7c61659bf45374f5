/**
 * What outlives a clearing of the cache: the reader's choices and login, the library and its menus, what fills the
 * homes at once, and how often permissions were asked for. Every other key is a copy that is fetched again: one that
 * can't be belongs here.
 */
const kept = new Map<Storage, string[]>([
  [localStorage, [
    'userInfoMemberId', 'userInfos', 'shenghe_Status', 'footerdata', 'theme_color', 'lang', 'mode_version', 'selectLibraryList',
    'iconlink', 'fontSizePer', 'Defaultaddress', 'recommendation', 'indexList', 'advertisement', 'advertisementZh', 'activeList',
    'activeListZh', 'bookListOne', 'bookListOneZh', 'prizeList_index', 'prizeList_indexZh', 'bookListTwomn', 'bookListTwozh',
    'audibleListZh', 'audibleListMn', 'langNewArr', 'childIndex', 'childFooterList', 'padHpIndex', 'EVPI', 'evpiList', 'outUserInfo',
    'indexBanner', 'indexJptj', 'indexMyll', 'indexAudiotj', 'indexJx', 'allMenu', 'devicecode',
    'firstIndex', 'firstCamera', 'firstRecorder', 'firstStorage', 'firstDevice',
  ]],
  // Without the last one, a reader who has just logged in on a lent device would be logged out.
  [sessionStorage, ['allBookHistory', 'zBookHistory', 'lentChecked']],
])

/** Removes what isn't kept. What is kept is never touched, so that no interruption loses it. */
export function clearStored() {
  for (const [storage, keys] of kept) {
    Object.keys(storage).filter((key) => !keys.includes(key)).forEach((key) => storage.removeItem(key))
  }
}
