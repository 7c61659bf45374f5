import type { CapacitorConfig } from '@capacitor/cli'
import { dependencies } from './package.json'

/** `npm run phone` takes these from the application's settings, and says where it works. */
const { APP_ID: appId, APP_NAME: appName, WEB_DIR: webDir, PROJECT: path } = process.env

/** New versions that install themselves, and the access point. In a package for Apple each would have to be explained. */
const androidOnly = ['@capacitor/file-transfer', '@capacitor/filesystem', '@capacitor-community/file-opener', '@capgo/capacitor-wifi']

export default {
  appId,
  appName,
  webDir,
  android: { path },
  ios: {
    path,
    includePlugins: Object.keys(dependencies).filter((name) => !androidOnly.includes(name)),
    // Tablets would call themselves computers.
    preferredContentMode: 'mobile',
  },
  plugins: {
    SplashScreen: { launchShowDuration: 1500 },
    // The page begins below the clock, as the title bars expect.
    StatusBar: { overlaysWebView: false },
  },
} satisfies CapacitorConfig
