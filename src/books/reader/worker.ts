import 'pdfjs-dist/legacy/build/pdf.worker.min.mjs'

// A document that is closed while it opens throws this at nobody.
addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof Error && event.reason.message === 'Worker was terminated') event.preventDefault()
})
