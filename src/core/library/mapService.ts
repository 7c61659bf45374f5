import { settings } from '@/settings'

/** The script of a web map service, for a build that names one; one that didn't come is asked for again. */
export function loadMapService() {
  if (!settings.mapService || document.getElementById('map-service')) return
  const script = Object.assign(document.createElement('script'), { id: 'map-service', src: settings.mapService, async: true })
  script.onerror = () => script.remove()
  document.head.append(script)
}
