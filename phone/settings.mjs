/** What a package is made with; the application's own settings are in `src/settings.ts`. */
export function packaged(env = process.env) {
  const setting = (name, otherwise) => env[`VITE_${name}`] ?? otherwise
  return {
    packageId: setting('PACKAGE_ID', 'org.library.reader'),
    version: setting('VERSION', '1.0.0'),
    name: setting('NAME', '图书馆'),
    /** Links that begin so open the application: eleven letters and a colon, which it skips. */
    scheme: setting('SCHEME', 'library-app'),
    weixinId: setting('WEIXIN_ID', 'wx0000000000000000'),
    /** The web address that WeChat comes back to on an iPhone. */
    weixinLink: setting('WEIXIN_LINK', 'https://store.library.example/app/'),
  }
}
