import { settings } from '@/settings'
import { $Confirms, ask } from '@/core/feedback'
import { getVersion, newerVersion } from '@/core/entrance/update'
import { isOnline } from '@/core/phone/connection'
import { recordPress } from '@/core/reader/records'
import type { Lang } from '@/core/store/types'

/** The Mongolian page asks in a popup of its own script, everyone else hears it from the phone. */
async function askInMongolian() {
  const release = await newerVersion({ apiterminal: settings.apiterminal })
  if (release === null) $Confirms({ isAlert: true, msg: 'ᠡᠨᠡ ᠪᠣᠯ ᠬᠠᠮᠤᠭ ᠰᠢᠨ\u180Eᠡ ᠬᠡᠪᠯᠡᠯ' })
  else if (release && await ask({ mn: `ᠰᠢᠨ\u180Eᠡ ᠬᠡᠪᠯᠡᠯ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠰᠢᠨᠡᠳᠬᠡᠬᠦ ᠤᠤ ？ :V${release.version}`, zh: '' }, { cancel: null })) release.open?.()
}

/** Is there a newer version? */
export function checkVersion(lang: Lang) {
  recordPress('点击版本更新按钮')
  if (isOnline()) void (lang === 'mn' ? askInMongolian() : getVersion(false))
}
