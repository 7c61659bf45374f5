import { shallowReactive, shallowReadonly } from 'vue'
import { say } from '@/core/feedback'
import { isOnline, mayUseConnection } from '@/core/phone/connection'
import { $timeToSec } from '@/core/language/text'
import { onLoginReset } from '@/core/reader/session'
import { playAudioBook, playRadio } from '@/core/store/playing'
import { currentPath, router } from '@/core/navigation/router'
import { saveUserBehavior, type Mark } from '@/core/reader/records'
import { store } from '@/core/store'
import { isSame } from '@/core/store/ids'
import type { NowPlaying, RadioItem } from '@/core/store/types'
import { connect } from './live'

/**
 * The one player. All that is heard, sound or station, goes through its one element, so that two never
 * play at once. Whoever else wants to know reads `player.now`; the store has it for after a reload.
 */

/** A sound whose address may still have to be asked for. */
export type Sound = Omit<NowPlaying, 'url'> & { url?: string }

/** `cinner` tells apart what is spoken in several languages. */
export type Identity = Pick<NowPlaying, 'kind' | 'id' | 'cinner'>

export type Phase = 'silent' | 'waiting' | 'playing' | 'paused'

/** A screen with controls of its own. While it holds the sound, the bar is hidden. */
export type Holder = symbol

export interface Start {
  /** Asked when the sound isn't at hand, and again after a failure; empty when there is nothing to play. */
  address?: () => Promise<string | null | undefined> | undefined
  /** The sound must be bought first: this offers it in place of playing. */
  buy?: (() => unknown) | null
  /** How the back-end counts that it was started. */
  counts?: Mark
  holder?: Holder | null
}

/** A sound with all that starting it needs. */
export interface Track extends Omit<Start, 'holder'> {
  sound: Sound
}

interface State {
  sound: NowPlaying | null
  station: RadioItem | null
  holder: Holder | null
  /** The last sound pressed, while its address is asked for. */
  wanted: Sound | null
  phase: Phase
  time: number
  duration: number
}

const silence: State = { sound: null, station: null, holder: null, wanted: null, phase: 'silent', time: 0, duration: 0 }

const state = shallowReactive({ ...silence })
const element = new Audio()

/** Whether the element has something to play, and what ends its connection to a station. */
let loaded = false
let disconnect = () => {}
/** Where a fresh address comes from, when the sound's own no longer loads. */
let renew: Start['address']
let worn = false
/** The last start; whatever happens after it makes it void. */
let start = {}

const isOn = (phase: Phase) => phase === 'waiting' || phase === 'playing'
const sounding = () => isOn(state.phase)

function change(next: Partial<State>) {
  Object.assign(state, next)
  const { sound, station, holder, phase } = state
  // The document bears the name that is set last.
  if (station) playAudioBook(null)
  playRadio(station)
  if (!station) playAudioBook(sound && holder ? { param: { name: sound.name, id: sound.id } } : sound)
  store.showBgmusic = Boolean(sound && !holder)
  store.isPlayAudio = Boolean(sound) && sounding()
  store.showRadio = Boolean(station)
  store.isPlayRadio = Boolean(station) && sounding()
  store.canPlayRadio = Boolean(station) && phase === 'playing'
}

function unload() {
  start = {}
  loaded = false
  disconnect()
  disconnect = () => {}
  element.pause()
  element.removeAttribute('src')
  element.load()
}

function fail() {
  unload()
  worn = true
  // The next start goes on where it broke off.
  change({ phase: 'paused', duration: state.time && state.duration })
  say({ mn: 'ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ \u202Fᠶᠢ ᠪᠠᠭᠤᠯᠭᠠᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠡ ᠦᠭᠡᠢ᠃', zh: '音频资源加载失败' }, 2000)
}

const following: { [event in keyof HTMLMediaElementEventMap]?: () => void } = {
  playing: () => change({ phase: 'playing' }),
  waiting: () => {
    if (!element.paused) change({ phase: 'waiting' })
  },
  // The phone pauses too, for a call.
  pause: () => {
    if (element.paused && sounding()) change({ phase: 'paused' })
  },
  timeupdate: () => (state.time = element.currentTime),
  durationchange: () => {
    if (Number.isFinite(element.duration)) state.duration = element.duration
  },
  ended: () => (state.holder ? change({ phase: 'paused' }) : stop()),
  loadedmetadata: () => {
    if (state.sound && state.time) element.currentTime = state.time
  },
  error: fail,
}
for (const [event, follow] of Object.entries(following)) element.addEventListener(event, () => loaded && follow())

async function load(sound: NowPlaying | null, station: RadioItem | null, isVoid: () => boolean) {
  if (station) {
    const end = await connect(element, station.url, fail, isVoid)
    if (isVoid()) return end()
    disconnect = end
  } else if (sound) {
    const url = worn && await renew?.() || sound.url
    if (isVoid()) return
    element.src = url
  }
  worn = false
  loaded = true
}

/** Starts what was chosen, or goes on with it; every start comes through here. Yields whether it plays. */
async function resume(): Promise<boolean> {
  const { sound, station } = state
  if (!sound && !station) return false
  if (!loaded && !isOnline()) return false
  const mine = start = {}
  const isVoid = () => start !== mine
  if (!await mayUseConnection() || isVoid()) return false
  change({ phase: 'waiting' })
  try {
    if (!loaded) await load(sound, station, isVoid)
    if (isVoid()) return false
    await element.play()
    // One that played already doesn't report it again.
    if (!isVoid()) change({ phase: 'playing' })
    return true
  } catch (failure) {
    if (isVoid()) return false
    // A page may be forbidden to sound before it is touched; a sound that can't be loaded reports itself.
    if (failure instanceof DOMException && failure.name === 'NotAllowedError') pause()
    else if (!loaded) fail()
    return false
  }
}

const same = (one: Identity | null, other: Identity) => one?.kind === other.kind && isSame(one.id, other.id) && one.cinner === other.cinner

/** Plays a sound from its beginning, or goes on with it when it is the one at hand. */
async function play(sound: Sound, { address, buy, counts, holder = null }: Start = {}): Promise<boolean> {
  if (same(state.sound, sound)) {
    change({ holder, wanted: null })
    return resume()
  }
  if (buy) {
    buy()
    return false
  }
  if (!isOnline() || !await mayUseConnection()) return false
  const wanted = { ...sound }
  state.wanted = wanted
  const url = sound.url || await address?.()
  if (state.wanted !== wanted) return false
  state.wanted = null
  if (!url) return false
  unload()
  renew = address
  worn = false
  change({ ...silence, sound: { ...sound, url }, holder, phase: 'paused', duration: $timeToSec(sound.voratime ?? '') })
  const playing = await resume()
  if (playing && counts) saveUserBehavior({ path: currentPath(), ...counts })
  return playing
}

async function playStation(station: RadioItem): Promise<boolean> {
  if (!isOnline() || !await mayUseConnection()) return false
  unload()
  change({ ...silence, station, phase: 'paused' })
  return resume()
}

function pause() {
  start = {}
  state.wanted = null
  element.pause()
  // A station goes on without its listener: it is joined anew, and costs nothing meanwhile.
  if (state.station) unload()
  if (sounding()) change({ phase: 'paused' })
}

/** Silence: nothing plays, and no bar is left. */
function stop() {
  unload()
  change(silence)
}

function seek(seconds: number) {
  if (state.station) return
  if (loaded) element.currentTime = seconds
  state.time = seconds
}

/** A screen that shows the very sound which the bar plays takes it over. */
function takeBack(sound: Identity, holder: Holder): boolean {
  const mine = same(state.sound, sound)
  if (mine) change({ holder })
  return mine
}

/** A screen that goes away leaves to the bar what it plays; what was paused ends with it. */
function handOver(holder: Holder) {
  if (state.holder !== holder) return
  if (sounding()) change({ holder: null })
  else stop()
}

const isAskedFor = (sound: Identity) => state.wanted !== null && same(state.wanted, sound)

/** How a sound stands, for the row or the button that shows it. */
function phaseOf(sound: Identity): Phase {
  if (sound.kind === 'station') return state.station && isSame(state.station.id, sound.id) ? state.phase : 'silent'
  if (isAskedFor(sound)) return 'waiting'
  return same(state.sound, sound) ? state.phase : 'silent'
}

/** After a reload of the page a station comes back. A sound doesn't: its address may have run out. */
function restore() {
  if (state.phase !== 'silent') return
  const { showRadio, RadioInfor, isPlayRadio } = store
  if (!showRadio || !RadioInfor) return stop()
  change({ station: RadioInfor, phase: 'paused' })
  if (isPlayRadio) void resume()
}

onLoginReset(stop)
// What is still asked for never comes to a reader who has gone on.
router.afterEach((_to, _from, failure) => {
  if (!failure) state.wanted = null
})

/** What a play button does: pauses what plays, plays anything else, and asks once more for what is long in coming. */
const toggle = (sound: Sound, start?: Start) => (isOn(phaseOf(sound)) && !isAskedFor(sound) ? pause() : play(sound, start))
const toggleStation = (station: RadioItem) => (isOn(phaseOf({ kind: 'station', id: station.id })) ? pause() : playStation(station))

export const player = { now: shallowReadonly(state), play, toggle, toggleStation, playStation, resume, pause, stop, seek, takeBack, handOver, phaseOf, restore, mayUseConnection }
