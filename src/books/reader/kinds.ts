export const unreadable = { mn: 'PDF ᠪᠠᠭᠤᠯᠭᠠᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠡ ᠦᠭᠡᠢ ', zh: 'PDF加载失败' }

/** What is read in the page-turning reader, and how the back-end counts it. */
export const readings: Record<string, [mark: string, type: number]> = {
  book: ['书籍详情pdf资源查看', 34],
  bk: ['报刊详情pdf资源查看', 35],
  qk: ['期刊详情pdf资源查看', 36],
  lunwen: ['论文详情pdf资源查看', 12],
  qkmu: ['期刊目录pdf资源查看', 12],
  bookmu: ['书籍目录pdf资源查看', 12],
  bkmu: ['报刊目录pdf资源查看', 12],
  qkmlcontent: ['期刊目录文字内容pdf资源查看', 12],
  bookmlcontent: ['书籍目录文字内容pdf资源查看', 12],
  bkmlcontent: ['报刊目录文字内容pdf资源查看', 12],
  videoclass: ['视频分类pdf资源查看', 57],
}
