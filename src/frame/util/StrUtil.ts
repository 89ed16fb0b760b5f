import { colorHtml, escapeHtml, linkHtml, pictureHtml, piecesHtml } from '../../engine/text/markup'
import { TplName } from '../../protocol/tables'
import { ColorDef } from '../def/ColorDef'
import { faceSkin, faces } from '../def/faces'
import { QualityType } from '../def/QualityType'
import { TplMan } from '../tpl/TplMan'
import { ItemUtil } from './ItemUtil'
import { TimeUtil } from './TimeUtil'
import { type Item, TplQuery } from './TplQuery'

/** The look of template texts when the caller names none. */
const DEFAULTHTMLTYPE = 2210
/** The look on dark ground, where the red of the tables, meant for paper, could hardly be read. */
const ON_DARK = 2451,
  PAPER_RED = /<c0392b(?=#)/g
const SHORTEST_NAME = 2,
  LONGEST_NAME = 6
const numerals = '零一二三四五六七八九',
  units = ['', '十', '百', '千']
/** A link in a chat text: its payload without blanks, the number of its colour, and what shows. */
const link = /<link([^ ]*) (\d+) ([^>]*)>/g
const periods: [ms: number, name: string][] = [
  [TimeUtil.ONEDAYMILLISECONDS, '天'],
  [TimeUtil.ONEHOURMILLISECONDS, '小时'],
  [60_000, '分钟'],
  [1000, '秒'],
]

const colourOf = (htmlType: number) => TplMan.getTplInfo(TplName.HTML_TEXT_TYPE, htmlType)?.colour ?? ''
/** The words of players, with the faces that they write as "[微笑]". */
const facesHtml = (text: string) =>
  plain(text).replace(/\[([^[\]]+)\]/g, (whole, name) => (faces.includes(name) ? pictureHtml(faceSkin(name)) : whole))
const plain = (text: string) => escapeHtml(text).replace(/\n/g, '<br>')

/** Turns data into what players read. Fragments of HTML may be joined with each other and with plain text. */
export const StrUtil = {
  DEFAULTHTMLTYPE,
  ON_DARK,
  /** What a template text leaves open. */
  replaceReg: /\{d?s?\}/g,

  getHtmlByColor: (text: string | number, colour: string): string => colorHtml(escapeHtml(text), colour),
  getHtmlSpace: (): string => '&nbsp;&nbsp;',

  /**
   * A text in the colour of its type. Its links can be tapped and have colours of their own. What the tables say may have coloured
   * pieces too, as "<c0392b#text>"; the words of players, with 'chat', never have.
   */
  str2Html(text: string, htmlType = DEFAULTHTMLTYPE, words: 'table' | 'chat' = 'table'): string {
    const toHtml = (part: string) => (words === 'table' ? piecesHtml(part, plain) : facesHtml(part))
    if (htmlType === ON_DARK) text = text.replace(PAPER_RED, `<${ColorDef.NORMAL_RED2.slice(1)}`)
    let html = '',
      done = 0
    for (const { 0: whole, 1: payload, 2: type, 3: shown, index } of text.matchAll(link)) {
      html += toHtml(text.slice(done, index)) + linkHtml(StrUtil.getHtmlByColor(shown, colourOf(Number(type))), payload)
      done = index + whole.length
    }
    return colorHtml(html + toHtml(text.slice(done)), colourOf(htmlType))
  },

  /** Name and count in the colour of the quality, by the ground that it stands on: 元宝×100. */
  getHtmlByItem(item: Item, colorOf = QualityType.toColor): string {
    if (!item.baseTpl) TplQuery.queryItem(item)
    const { name = '', quality = 0 } = item.baseTpl ?? {}
    return StrUtil.getHtmlByColor(`${name}×${item.num}`, colorOf(quality))
  },

  /** The same for every entry of an item string. */
  getHtmlByItemStr: (text: string, colorOf?: typeof QualityType.toColor): string =>
    ItemUtil.splitStr2Arr(text)
      .map(item => StrUtil.getHtmlByItem(item, colorOf))
      .join('、'),

  getExplainTipById: (id: number): string => TplMan.getTplInfo(TplName.EXPLAINTIP, id)?.text ?? '',
  getHtmlExplainTipById: (id: number): string => StrUtil.str2Html(StrUtil.getExplainTipById(id)),

  /** Fills what a text leaves open, in order. What has no value stays open. */
  replaceDS(text: string, values: (string | number)[]): string {
    let next = 0
    return text.replace(StrUtil.replaceReg, open => (next < values.length ? String(values[next++]) : open))
  },

  /** An amount: whole up to 99999, then 10万, 12.3万, 4.5亿. It is never rounded up, so that nobody seems to own what he lacks. */
  num2Str(n: number): string {
    const [unit, name] = n < 1e5 ? [1, ''] : n < 1e8 ? [1e4, '万'] : [1e8, '亿']
    return unit === 1 ? `${Math.floor(n)}` : `${Math.floor((n * 10) / unit) / 10}${name}`
  },

  /** Whole numbers up to 9999: 12 is 十二. */
  num2Chinese: (n: number): string =>
    [...String(n)]
      .map((digit, i, { length }) => (digit === '0' ? '零' : numerals[Number(digit)] + units[length - 1 - i]))
      .join('')
      .replace(/零+/g, '零')
      .replace(/(.)零$/, '$1')
      .replace(/^一十/, '十'),

  /** A duration by its largest unit: 3天, 5小时, 12分钟, 8秒. */
  time2Str1(ms: number): string {
    const [unit, name] = periods.find(([period]) => ms >= period) ?? [1000, '秒']
    return Math.max(0, Math.floor(ms / unit)) + name
  },

  /** The numbers of a list, whatever stands between them: a line behind a digit is no sign. */
  splitToNumArr: (text?: string): number[] => (text?.replace(/(\d)-/g, '$1 ').match(/-?\d*\.?\d+/g) ?? []).map(Number),

  /** Why neither a player nor a guild can bear a name; empty if they can. */
  getNameRefusal(name: string): string {
    const { length } = [...name]
    if (!length) return '名字不能为空！'
    if (length < SHORTEST_NAME || length > LONGEST_NAME) return '长度在2-6个字符之间！'
    return StrUtil.illegalWordCheck(name) ? '含有非法字符！' : ''
  },

  /** Whether a name holds a masked word. */
  illegalWordCheck: (text: string): boolean =>
    !!TplMan.getTplInfo(TplName.MASK_WORD)?.some(({ content }) => content && text.includes(content)),
}
