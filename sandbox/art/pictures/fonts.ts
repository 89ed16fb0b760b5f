/** Bitmap fonts: a look over one of the two open fonts, with the characters that are written in it. */
import type { VersionMap } from '../../../src/protocol/assets'
import { bodyFont, lacquer, titleFont } from '../palette'
import { paint } from '../press/render'
import { at, blur, each, linear, picture } from '../svg'
import { job, once, publish } from '../press/workshop'
import type { Pictures } from './picture'

/**
 * One row of the table below. Every measure of a letter is a share of its size, so a change of
 * size rescales outline, shadow, cell and row height together.
 */
interface Look {
  size: number
  /**
   * Each character that may appear in a text of this font. Repeats are harmless because layout
   * drops them, but a character left out gets no cell and no line in the .fnt file.
   */
  characters: string
  /**
   * One colour is painted flat, several become a gradient.
   */
  fill: string[]
  rim: string
  /** Brush letters in place of the body font. */
  brush?: boolean
  /** A soft shadow, for numbers that stand alone. */
  shadow?: boolean
}
const digits = '0123456789',
  amounts = `${digits}.,万亿`
/** What is written on buttons. */
const captions =
  '一二三四五六七八九十领取确定取消前往挑战升级升星进阶选择购买查看申请加入找下层上阵战斗保存布阵返回重置激活充值免费刷新寻宝次召唤再抽兑换' +
  '献祭注能点亮浇水施肥全部键装卸技能预览商店获更多放入掠夺分享继续出发派遣收回关闭同意拒绝删除发送赠解锁已未开启'
const amber = ['#fffbe0', '#ffd75a', '#f09a3a'],
  pale = ['#ffffff', '#fff3cf', '#e9d3a0'],
  fire = ['#fff6c4', '#f7b23e', '#d9482a']

/**
 * The key is the file stem of both "NAME.png" and "font/NAME.fnt". The pictures and the jobs are
 * both built from this table, so a new entry here is enough to get a new font.
 */
const looks: Record<string, Look> = {
  cp_num: { size: 36, characters: amounts, fill: amber, rim: lacquer.dark },
  VIP1_num: { size: 34, characters: `VIP${digits}`, fill: amber, rim: '#6a2a1a' },
  vip_num: { size: 46, characters: `VIP${digits}`, fill: fire, rim: '#4c1518', shadow: true },
  rc_num: { size: 30, characters: `${amounts}元`, fill: ['#fff1bd', '#f2a53a', '#c9601c'], rim: '#4c1518' },
  yellow_num: { size: 30, characters: captions + digits, fill: ['#834f43'], rim: '#fff1bd' },
  btn_num: { size: 30, characters: captions + digits, fill: ['#31576a'], rim: '#eaf8f6' },
  person_num: { size: 30, characters: `V${digits}`, fill: amber, rim: '#5a1715' },
  Sanctuary_num: { size: 40, characters: `+-${amounts}`, fill: fire, rim: '#4c1518', shadow: true },
  activity_num: { size: 54, characters: `${digits}级`, fill: amber, rim: '#6a2a1a', shadow: true },
  fcup_num: { size: 50, characters: amounts, fill: pale, rim: '#5a1715', shadow: true },
  fcup1_num: { size: 46, characters: `+${amounts}`, fill: ['#f4ffd0', '#a9e86a', '#4f9f3a'], rim: '#1f4a22', shadow: true },
  Artifact_num: { size: 34, characters: `Lv.+${digits}级`, fill: ['#ffffff', '#c9ecf2', '#5fb0c8'], rim: '#183d58' },
  huihe_num: { size: 34, characters: `第/回合${digits}`, fill: ['#fff8dc', '#ffe6b8', '#e9b87a'], rim: '#160500' },
  daily_num: { size: 76, characters: digits, fill: fire, rim: '#4c1518', shadow: true },
  gift_num: { size: 64, characters: `${digits}%倍`, fill: fire, rim: '#4c1518', shadow: true },
  hurt_num: { size: 40, characters: `-${digits}`, fill: ['#ffffff', '#fff3d6', '#ffd9a0'], rim: '#9c2119', shadow: true },
  crit_num: { size: 54, characters: `-${digits}暴击`, fill: ['#fffbe0', '#ffe14a', '#f7982e'], rim: '#8d1f17', brush: true, shadow: true },
  absorb_num: { size: 34, characters: `X+-${digits}万亿`, fill: ['#ffffff', '#bfe8ff', '#5fa8e8'], rim: '#1c3a6a' },
}

/**
 * Draws one letter around the origin, with its baseline 0.36 of the size below it, so that the
 * caller can place it on the middle line of a row. The character goes into the markup unescaped,
 * so the lists must stay free of "<" and "&".
 */
function character(c: string, { size, fill, rim, brush, shadow }: Look): string {
  const letter = (paint: string) =>
    `<text y="${size * 0.36}" font-family="${brush ? titleFont : bodyFont}" font-weight="${brush ? 400 : 700}" font-size="${size}" ${paint}>${c}</text>`
  const outline = `fill="${rim}" stroke="${rim}" stroke-width="${size * 0.17}" stroke-linejoin="round"`
  // Order matters: shadow, outline, then fill. The stroke lies half inside the letter, and the
  // fill painted last covers that half, so about 0.085 of the size stays visible as the rim.
  return (
    (shadow ? at(0, size * 0.05, letter(`${outline} filter="${blur(size * 0.04)}" opacity=".4"`)) : '') +
    letter(outline) +
    letter(`fill="${fill.length > 1 ? linear(fill) : fill[0]}"`)
  )
}

/** Letters and digits are narrow, everything else is as broad as high. */
const breadth = (c: string, size: number) => Math.ceil(size * (/[\w.,+/-]/.test(c) ? 0.92 : 1.4))
/** Rows of characters, each with its cell. */
function layout({ size, characters }: Look) {
  const high = Math.ceil(size * 1.5),
    longest = size * 20
  // The running place while the characters are laid out in order: x is the end of the last cell, y
  // the top of the current row, width the broadest row so far.
  let width = 0,
    x = 0,
    y = 0
  // The set keeps the first of repeated characters, so each code point gets a single cell.
  const places = [...new Set(characters)].map(c => {
    const wide = breadth(c, size)
    // A cell that would pass the limit opens a new row. At size 30 the limit is 600 and a Chinese
    // character takes 42, so 14 fill a row up to 588 and the 15th starts the next one.
    if (x + wide > longest) [x, y] = [0, y + high]
    x += wide
    width = Math.max(width, x)
    return { c, x: x - wide, y, wide }
  })
  return { high, width, height: y + high, places }
}

/** The letters of each font in one picture. */
export const font: Pictures = Object.fromEntries(
  Object.entries(looks).map(([name, look]) => {
    const { high, width, height, places } = layout(look)
    return [
      `${name}.png`,
      { size: [width, height], draw: () => each(places, ({ c, x, y }) => at(x + look.size * 0.16, y + high / 2, character(c, look))) },
    ]
  }),
)

/** Makes "font/NAME.fnt": where each letter lies in "font/NAME.png" and how far the next one stands, in the common text form of bitmap fonts. */
export async function measureFont({ out, name }: { out: string; name: string }): Promise<VersionMap> {
  // The layout depends on the look alone, so computing it again gives the same cells that the
  // picture was drawn with. The name must be a key of the table.
  const look = looks[name],
    { high, width, height, places } = layout(look),
    svg = picture(width, height, font[`${name}.png`].draw(0))
  const { versions } = await once(out, svg, async () => {
    const { data } = paint(svg)
    // Tells whether a column of a cell holds ink, by the alpha byte of its pixels down the whole
    // row height. The threshold of 60 out of 255 keeps faint edges and the thin rim of a shadow
    // from widening the letter. The width here is that of the whole picture, not the letter width
    // declared further down.
    const inked = (x: number, y: number) =>
      Array.from({ length: high }, (_, row) => data[((y + row) * width + x) * 4 + 3]).some(alpha => alpha > 60)
    const lines = places.map(({ c, x, y, wide }) => {
      // Columns count from the left edge of the cell. Ink in columns 2 to 20 gives left 2 and
      // width 19, and at size 30 an advance of 17. A character that leaves no ink, such as a
      // space, would give no usable numbers and must not be listed.
      const columns = [...Array(wide).keys()].filter(column => inked(x + column, y)),
        left = columns[0],
        width = columns.at(-1)! - left + 1
      // outlines of neighbours overlap a little
      return `char id=${c.codePointAt(0)} x=${x + left} y=${y} width=${width} height=${high} xoffset=0 yoffset=0 xadvance=${Math.round(width - look.size * 0.08)} page=0 chnl=15`
    })
    // The base repeats the baseline used for drawing: at size 40 a row is 60 high and the base is
    // 30 + 14.4, rounded to 44.
    const head = [
      `info face="${name}" size=${look.size}`,
      `common lineHeight=${high} base=${Math.round(high / 2 + look.size * 0.36)} scaleW=${width} scaleH=${height} pages=1 packed=0`,
      `page id=0 file="${name}.png"`,
      `chars count=${places.length}`,
    ]
    return { versions: publish(out, `font/${name}.fnt`, [...head, ...lines, ''].join('\n')) }
  })
  return versions
}
export const fontJobs = (out: string) => Object.keys(looks).map(name => job(import.meta.url, measureFont, { out, name }))
