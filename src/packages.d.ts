/**
 * Supplies types for imported modules and adds nothing at run time.
 */
declare module 'postcss-pxtorem' {
  import type { PluginCreator } from 'postcss'

  interface Options {
    rootValue?: number
    unitPrecision?: number
    propList?: string[]
    selectorBlackList?: (string | RegExp)[]
    minPixelValue?: number
    exclude?: string | RegExp | ((file: string) => boolean)
  }
  const pxtorem: PluginCreator<Options>
  export default pxtorem
}

/** Takes effect by being loaded. */
declare module '@vant/touch-emulator'

/**
 * Typed by the full package, so features that the light build leaves out still pass the type
 * check.
 */
declare module 'hls.js/light' {
  export { default } from 'hls.js'
}
