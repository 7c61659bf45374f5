import { $http, type Params } from '@/core/clients'
import type { Bilingual, Id, Texts } from '@/core/store/types'
import type { Review } from '@/shell/detail/reviews'

const room = 'api/web/v1/readactivity/'

/** What an organiser set up, or a reader took part in. */
export interface Counters {
  activitycount?: Id
  /** Participants of an organiser's activities. */
  canyucount?: Id
  /** Reflections written. */
  plcount?: Id
}

export const askCounters = () => $http.get<Counters | null>(`${room}statisticsinfo`)

export interface ActivityRow {
  activity_id: Id
  titlelang?: Texts
  cover_img?: string
  /** Local times as text. */
  start_time?: string
  end_time?: string
  canyucount?: Id
}

/** `type` 1: all, 2: those that the reader took part in. */
export const askActivities = (condition: Params) => $http.get<ActivityRow[]>(`${room}indexwebactivity`, { params: condition })

export const askOwnActivities = (condition: Params) => $http.get<ActivityRow[]>(`${room}listwebactivity`, { params: condition })

export interface ActivityBook {
  book_id: Id
  namelang?: Texts
}

/** A school class that takes part. */
export interface ParticipatingClass {
  year?: Id
  class?: Id
  gradeslang?: Texts
  /** By these its roster is asked for. */
  gradeold?: Id
  classold?: Id
}

export interface Activity extends ActivityRow {
  cover_imgthumb?: string
  /** Markup, or lines as they were typed. */
  contentlang?: Texts
  imgs?: { url: string }[]
  booklist?: ActivityBook[]
  plcount?: Id
  /** At most three of those who take part. */
  threecanyucount?: { wx_img?: string }[]
  peoples?: ParticipatingClass[]
  created_by?: Id
  /** 0: this member can't take part. */
  iscanjia?: Id
}

export const askActivity = (id: unknown) => $http.get<Activity | null>(`${room}infowebactivity/${encodeURIComponent(String(id))}`)

export interface RosterRow {
  username?: string
  tel?: string
  /** Above 0: has taken part. */
  iscanjia?: Id
}

export const askRoster = (activity_id: Id, { year, gradeold: grade, classold }: ParticipatingClass) =>
  $http.get<RosterRow[] | null>(`${room}studentlist`, { params: { activity_id, year, grade, class: classold } })

/** A class as an organiser chooses it; the form sends back what names it. */
export interface OfferedClass {
  year: Id
  grade: Id
  class: Id
  gradeslang?: Texts
  /** Its name. */
  classs?: Id
}

export const askClasses = () => $http.get<OfferedClass[] | null>(`${room}canyulist`)

export interface NewActivity {
  title: Bilingual
  content: Bilingual
  start_time: string
  end_time: string
  cover_img: Id
  imgs: Id[]
  book_id: Id[]
  peoples: Pick<OfferedClass, 'year' | 'grade' | 'class'>[]
}

export const createActivity = ({ title, content, ...activity }: NewActivity) =>
  $http.post(`${room}addwebactivity`, { ...activity, title: JSON.stringify(title), content: JSON.stringify(content), status: 1 }, { press: true })

/** The present state is sent: 2 takes the like back. */
export const likeReflection = ({ after_read_id, activity_id, iszan }: Review) =>
  $http.post(`${room}dianzan`, { after_read_id, activity_id, type: iszan })
