import type { Recorder } from '../types'

/** What plays in the room belongs to the recording; these would take it out again. */
const unfiltered: MediaTrackConstraints = { echoCancellation: false, noiseSuppression: false, autoGainControl: false }

/** The first is heard on every phone. */
const formats = ['audio/mp4', 'audio/webm']

export const recorder: Recorder = {
  async openMicrophone({ muted, lost }) {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: unfiltered })
    const mimeType = formats.find((format) => MediaRecorder.isTypeSupported(format))
    const running = new MediaRecorder(stream, { mimeType, audioBitsPerSecond: 128_000 })
    const parts: Blob[] = []
    running.addEventListener('dataavailable', ({ data }) => parts.push(data))
    const stopped = new Promise((done) => running.addEventListener('stop', done))
    const [track] = stream.getAudioTracks()
    track?.addEventListener('mute', muted)
    track?.addEventListener('ended', lost)
    let begun = false

    return {
      get muted() {
        return track?.muted ?? true
      },
      record() {
        if (begun) running.resume()
        else running.start()
        begun = true
      },
      pause() {
        if (running.state === 'recording') running.pause()
      },
      async close() {
        if (running.state !== 'inactive') running.stop()
        if (begun) await stopped
        track?.stop()
        const recorded = new Blob(parts, { type: running.mimeType.split(';')[0] })
        return recorded.size ? recorded : null
      },
    }
  },
}
