import type { CapacitorConfig } from '@capacitor/cli'

/** `npm run phone` takes these from the application's settings, and says where it works. */
const { APP_ID: appId, APP_NAME: appName, WEB_DIR: webDir, PROJECT: path } = process.env

export default {
  appId,
  appName,
  webDir,
  android: { path },
  // Apple's tablets would call themselves computers.
  ios: { path, preferredContentMode: 'mobile' },
  plugins: {
    SplashScreen: { launchShowDuration: 1500 },
    // The page begins below the clock, as the title bars expect.
    StatusBar: { overlaysWebView: false },
  },
} satisfies CapacitorConfig
