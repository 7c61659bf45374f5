/** What the reader holds in the hand, as the browser's name tells it. */

/** 12 on a tablet, 7 on a phone, nothing on other devices. */
export function $screenSize(agent = navigator.userAgent, width = window.innerWidth, height = window.innerHeight): number | undefined {
  if (agent.includes('Android')) {
    const named = /tablet|ipad|playbook|silk/i.test(agent) || /android(?!.*mobile)/i.test(agent)
    const broad = width >= 600 && Math.max(width, height) / Math.min(width, height) < 1.6
    return named || broad ? 12 : 7
  }
  if (agent.includes('iPad')) return 12
  return /iPhone|iPod/.test(agent) ? 7 : undefined
}

export const isIos = () => /iphone|ipad|ipod|ios/i.test(navigator.userAgent)

export const isWebkit = () => /AppleWebKit(?!.*Chrome)/.test(navigator.userAgent)

export const isAndroid = () => /android/i.test(navigator.userAgent)

interface Holding {
  /** 1 phone, 10 tablet */
  $terminal: 1 | 10
  $EquipmentType: 'iOS' | 'Android' | 'unknown'
}

export function readDevice(agent = navigator.userAgent): Holding {
  return {
    $terminal: ($screenSize() ?? 0) >= 10 ? 10 : 1,
    $EquipmentType: /ipad|iphone|ipod/i.test(agent) ? 'iOS' : /android/i.test(agent) ? 'Android' : 'unknown',
  }
}
