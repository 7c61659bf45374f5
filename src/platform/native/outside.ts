import { AppLauncher } from '@capacitor/app-launcher'
import { Browser } from '@capacitor/browser'
import { CapacitorException } from '@capacitor/core'
import { FileTransfer } from '@capacitor/file-transfer'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { FileOpener } from '@capacitor-community/file-opener'
import type { Outside } from '../types'

export const outside: Outside = {
  openWindow: (address, { barColor }) => void Browser.open({ url: new URL(address, location.href).href, toolbarColor: barColor }),
  openBySystem: (url) => void AppLauncher.openUrl({ url }),
  async download(address, progress) {
    const { uri } = await Filesystem.getUri({ directory: Directory.Cache, path: 'application.apk' })
    const listener = await FileTransfer.addListener('progress', ({ bytes, contentLength }) => progress(bytes, contentLength))
    try {
      await FileTransfer.downloadFile({ url: address, path: uri, progress: true })
      return { status: 200, file: uri }
    } catch (failure) {
      const status = failure instanceof CapacitorException ? failure.data?.httpStatus : 0
      return { status: Number(status) || 0, file: null }
    } finally {
      void listener.remove()
    }
  },
  install: (file) => FileOpener.open({ filePath: file, contentType: 'application/vnd.android.package-archive' }),
}
