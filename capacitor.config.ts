import type { CapacitorConfig } from '@capacitor/cli'
import { packaged } from './phone/settings.mjs'

const { packageId, name, weixinId, weixinLink } = packaged()

export default {
  appId: packageId,
  appName: name,
  webDir: 'dist',
  // Tablets of Apple would call themselves computers.
  ios: { preferredContentMode: 'mobile' },
  plugins: {
    SplashScreen: { launchShowDuration: 1500 },
    // The page begins below the clock, as the title bars expect.
    StatusBar: { overlaysWebView: false },
    CapacitorWechat: { appId: weixinId, universalLink: weixinLink },
  },
} satisfies CapacitorConfig
