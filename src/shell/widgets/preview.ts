import { showImagePreview } from 'vant'
import 'vant/es/image-preview/style'
import { layOver } from '@/core/navigation/layers'

/** Shows pictures over the whole screen, beginning with one of them. A tap closes them; a mouse needs the button. */
export function previewPictures(images: string[], startPosition = 0) {
  const opened = Date.now()
  const preview = showImagePreview({
    images, startPosition, loop: false, closeable: true, closeOnPopstate: false,
    // The second tap of a double tap was meant to open them; a tap closes after a while.
    beforeClose: () => Date.now() - opened > 750,
    onClose: () => end(),
  })
  const end = layOver(() => preview?.close())
}

/** The tapped picture of a text, among all of them. */
export function previewTapped({ target, currentTarget }: Event) {
  if (!(target instanceof HTMLImageElement) || !(currentTarget instanceof HTMLElement)) return
  const pictures = [...currentTarget.querySelectorAll('img')]
  previewPictures(pictures.map(({ src }) => src), pictures.indexOf(target))
}
