import { settings } from '@/settings'

/** Pages of the application's own web site. */
export const agreements = {
  service: `${settings.downloadSite}ruvozazizodizizi.dodu`,
  privacy: `${settings.downloadSite}revevivuzizevovu.vuvo`,
  membership: `${settings.downloadSite}ridedidevovudize.zeza`,
}
