import { phone } from '@/platform'

/** Whether sound or film should ask before it uses the connection. The reader agrees once a run. */
export function $getNetwork(): boolean {
  if (sessionStorage.getItem('Network') || !phone.isReady) return false
  const kind = phone.network()
  return kind !== 'wifi' && kind !== 'ethernet'
}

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

export const isAndroid = () => /android/i.test(navigator.userAgent)
