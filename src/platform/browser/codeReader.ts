import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill'
import wasm from 'zxing-wasm/reader/zxing_reader.wasm?url'

// Else it comes from somewhere in the web.
prepareZXingModule({ overrides: { locateFile: () => new URL(wasm, document.baseURI).href } })

export { BarcodeDetector }
