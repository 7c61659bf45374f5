import { findLayout, layouts, offices, type Layout } from './data/newspapers'
import { isMarked } from '../books/marks'
import { priceClassOf } from '../core/priceClasses'
import { paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { document, inLanguage } from '../made/documents'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has, search, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'

const filters: Filters<Layout> = {
  office_id: ({ office_id }, id) => text(office_id) === id,
  title: ({ periodicalstitlelang, titlelang }, words) => words.split(/\s+/).every((word) => has(periodicalstitlelang, word) || has(titlelang, word)),
  // A year, a month or a day.
  date: ({ time }, date) => time.startsWith(date),
}

const row = ({ layout_id, periodicalstitlelang, edition, titlelang, time, isshowpdf, libidarr }: Layout) =>
  ({ layout_id, periodicalstitlelang, edition, titlelang, time, isshowpdf, libidarr })

/** A page as members' records show it. */
export function recordedLayout(id: unknown) {
  const layout = findLayout(id)
  return layout && { periodicalstitlelang: layout.periodicalstitlelang, edition: layout.edition, titlelang: layout.titlelang, time: layout.time }
}

function saleOf({ params, world }: Call, { layout_id, filePrice, priceclass_id }: Layout) {
  const open = !filePrice || isBought(world, params.member_id, 17, { book_id: layout_id }) || isBought(world, params.member_id, 30, { book_id: priceclass_id })
  return { isannx: 1, original: open ? 1 : 0, ispay: open ? 2 : 1, isfree: filePrice ? 2 : 1, price: filePrice || '0.00' }
}

/** A page as one reader sees it; null when there is none. */
function layoutFor(call: Call) {
  const { params, world } = call
  const layout = findLayout(params.id)
  if (!layout) return null
  return {
    ...layout,
    ...saleOf(call, layout),
    keep_type: isMarked(world, { member_id: params.member_id, type: 3, book_id: layout.layout_id, lx: 1 }) ? '2' : '1',
    ztisfree: priceClassOf(params.priceclass_id)?.price ? 2 : 1,
  }
}

function layoutFile(call: Call) {
  const layout = findLayout(call.params.id)
  if (!layout) throw refuse({ mn: 'ᠹᠠᠶᠢᠯ ᠦᠭᠡᠢ', zh: '没有文件' }, 400)
  if (saleOf(call, layout).ispay === 1) throw refuse({ mn: 'ᠡᠬᠢᠯᠡᠭᠡᠳ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
  const { layout_id, periodicalstitlelang, time, edition } = layout
  return seal(inLanguage(document(`newspaper/${layout_id}`, { title: periodicalstitlelang, author: `${time}  ${edition}`, pages: 3 }), call.params.lang))
}

/** The files of pages. */
export const newspapersSold: Sold = {
  17({ book_id }) {
    const layout = findLayout(book_id)
    return layout && { name_lang: layout.periodicalstitlelang, price: layout.filePrice, owned: (call) => saleOf(call, layout).ispay === 2 }
  },
}

export const newspaperResources: Resources = { NewsPaperLayout: { File: layoutFile } }

export const newspaperRoom: Endpoints = {
  'api/web/v3/newspaperoffice/webindex': ({ params }) => search(offices, {}, params, ({ titlelang }) => titlelang),
  'api/web/v3/newspaperlayout/weblist': ({ params }) => paged(search(layouts, filters, params, ({ periodicalstitlelang }) => periodicalstitlelang).map(row), params),
  'api/web/v3/newspaperlayout/webfind': layoutFor,
}
