import { computed, reactive, ref, shallowReactive, watch } from 'vue'
import { readable } from '@/core/clients/codec'
import { askAddress } from '@/core/library/resources'
import { currentPath } from '@/core/navigation/router'
import { isOnline, mayUseConnection } from '@/core/phone/connection'
import { saveUserBehavior, type Mark } from '@/core/reader/records'
import { store } from '@/core/store'
import { isSame } from '@/core/store/ids'
import type { Lang } from '@/core/store/types'
import { useDetailVisit } from '@/shell/detail/useDetailVisit'
import { player, type Track } from '@/shell/player'
import { isLocked, offer } from '@/shell/purchase'
import { things } from '@/core/navigation/things'
import { placeOf } from '../place'
import { askFilm, type Film, type FilmKind, type Spoken } from './api'
import { firstOf, kindsOf, versionOf } from './versions'

/** What the back-end calls them in its records. */
const spokenNames: Record<Spoken, string> = { mn: '蒙古语', en: '英语', zh: '中文' }
const kinds = { 3: { name: '视频播放', filetype: 'Video' }, 4: { name: '音频播放', filetype: 'Audio' } } as const

/** An item of the video database, as the reader wants to have it: to watch or to hear, in one of its languages. */
export function useFilm(lang: Lang) {
  const { mn, zh, child } = things.video
  const path = store.mode_version === 'cld' ? { mn: child, zh: child } : { mn, zh }

  const detail = useDetailVisit<Film>({
    identity: ({ id, pid, ...place }) => [id, pid, placeOf(place)],
    ask: askFilm,
    share({ titlelang, imgthumb }) {
      const order: Spoken[] = lang === 'mn' ? ['mn', 'zh', 'en'] : ['zh', 'mn', 'en']
      return { title: firstOf(titlelang, order) ?? '', imgUrl: readable(firstOf(imgthumb, order)), desc: '' }
    },
  })

  const chosen = shallowReactive<{ kind?: FilmKind, language: Spoken }>({ language: lang })
  const film = computed(() => detail.item)
  const offeredKinds = computed(() => (film.value ? kindsOf(film.value) : []))
  const kind = computed(() => offeredKinds.value.find((known) => known === chosen.kind) ?? offeredKinds.value[0])
  const version = computed(() => (film.value ? versionOf(film.value, kind.value, chosen.language) : null))
  const resource = computed(() => version.value?.resource)
  const locked = computed(() => isLocked(film.value))

  /** Empty until the film is started. */
  const url = ref('')
  /** Where it begins, in seconds: one that broke off goes on from there. */
  const start = ref(0)
  watch(() => resource.value?.resources_id, () => {
    url.value = ''
    start.value = 0
  })

  // A film begins in the reader's language; what the bar already plays of it goes on as it is. After a payment it stays as it was chosen.
  watch(film, (next, before) => {
    if (!next || before) return
    const { sound } = player.now
    const playing = sound?.kind === 'video' && isSame(sound.id, next.videos_id)
    Object.assign(chosen, playing ? { kind: 4, language: sound.cinner } : { kind: undefined, language: lang })
  }, { flush: 'sync' })

  async function addressOf(playedKind: FilmKind): Promise<string> {
    if (!film.value || !resource.value) return ''
    const { filetype, name } = kinds[playedKind]
    const { language } = resource.value
    return askAddress({
      model: 'Videos', filetype, id: film.value.videos_id, type1: 40, lang: language, name: `点击${spokenNames[language]}${name}按钮`, libidarr: detail.query.libidarr,
    })
  }

  const counts = computed((): Mark => ({ type: 50, book_id: resource.value?.resources_id, mark: resource.value && kind.value ? spokenNames[resource.value.language] + kinds[kind.value].name : '' }))

  const track = computed((): Track => ({
    sound: {
      kind: 'video', id: film.value?.videos_id ?? '', cinner: resource.value?.language, name: version.value?.title ?? '', img: readable(version.value?.poster), voratime: version.value?.voratime,
      path, pathquery: detail.query,
    },
    address: () => addressOf(4),
    counts: counts.value,
  }))

  async function watchIt(from = start.value) {
    const wanted = resource.value
    url.value = ''
    start.value = from
    if (!wanted || !isOnline() || !await mayUseConnection()) return
    const address = await addressOf(3)
    if (!address || resource.value !== wanted) return
    url.value = address
    saveUserBehavior({ path: currentPath(), ...counts.value })
  }

  /** Another language or kind is started by the reader. */
  function choose(next: { kind?: FilmKind, language: Spoken }) {
    if (!isOnline()) return
    if (player.phaseOf(track.value.sound) !== 'silent') player.pause()
    Object.assign(chosen, next)
  }

  function buy() {
    if (!film.value || !isOnline()) return
    const { videos_id } = film.value
    saveUserBehavior({ book_id: videos_id, type: 40, path: currentPath(), mark: '购买页面' })
    // Opened from a book or an order, a film stands in no topic.
    offer({ family: 'Video', heard: kind.value === 4, id: videos_id, topic: Number(detail.query.pid) && detail.query.pid, prices: film.value }, lang)
  }

  return reactive({
    detail,
    kinds: offeredKinds,
    kind,
    /** In which the film speaks; what is written may be in another one, the asked one. */
    spoken: computed(() => resource.value?.language),
    asked: computed(() => chosen.language),
    version,
    locked,
    url,
    start,
    track,
    /** What a press on the locked or unlocked film does. */
    press: () => (locked.value ? buy() : watchIt()),
    watchIt,
    chooseLanguage: (language: Spoken) => choose({ kind: kind.value, language }),
    /** To watch, or only to hear; either begins in the reader's language. */
    switchKind: () => choose({ kind: kind.value === 3 ? 4 : 3, language: lang }),
  })
}
