import { BarcodeDetector, prepareZXingModule, type BarcodeFormat } from 'barcode-detector/ponyfill'
import wasm from 'zxing-wasm/reader/zxing_reader.wasm?url'

export interface Look {
  picture: ImageData
  formats: BarcodeFormat[]
}

addEventListener('message', async ({ data: { picture, formats }, ports: [asker] }: MessageEvent<Look>) => {
  const codes = await new BarcodeDetector({ formats }).detect(picture).catch(() => [])
  asker?.postMessage(codes.map(({ rawValue }) => ({ rawValue })))
})

// Else it comes from somewhere in the web.
const locateFile = () => new URL(wasm, location.href).href
prepareZXingModule({ overrides: { locateFile }, fireImmediately: true }).then(() => postMessage(true), () => {
  postMessage(false)
  close()
})
