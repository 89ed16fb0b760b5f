import type { Prop } from '../../frame/data/Bag'
import type { Equip } from '../../frame/util/EquipParser'
import { TimeUtil } from '../../frame/util/TimeUtil'

/** The colours of links by the quality of what they show, as numbers of text colours. */
const qualityArr = ['2204', '2205', '2206', '2207', '2208', '2209']
/** What links lead to beside items. */
const VIDEO = 1001,
  HERO = 1002

/** Writes the links of chat texts: what a tap on the words opens, their colour, and the words. */
export const ChatLinkUtil = {
  VIDEO,
  HERO,
  qualityArr,

  /** What stands in the field for the item that the player has picked, one of each kind. */
  propStr: '{@*}',
  equStr: '{#*}',
  propReg: /\{@[^{}]*\}/,
  equReg: /\{#[^{}]*\}/,
  replaceReg: /\{[^{}]*\}/g,
  propData: undefined as Prop | undefined,
  equData: undefined as Equip | undefined,

  /** How the field shows what was typed. */
  getShowStr: (input: string): string =>
    expand(input, {
      '@': ChatLinkUtil.propData && `{@${ChatLinkUtil.propData.baseTpl.name}}`,
      '#': ChatLinkUtil.equData && `{#${ChatLinkUtil.equData.baseTpl.name}}`,
    }),

  /** What is sent of it. */
  getSendStr: (input: string): string =>
    expand(input, {
      '@': ChatLinkUtil.propData && ChatLinkUtil.getPropChat(ChatLinkUtil.propData),
      '#': ChatLinkUtil.equData && ChatLinkUtil.getEquChat(ChatLinkUtil.equData),
      '!': '',
    }),

  getPropChat: (prop: Prop): string => itemLink(prop),
  getEquChat: (equip: Equip): string => itemLink(equip),
  getFightChat: (replayIdHex: string, text: string): string => timedLink({ replayIdHex, type: VIDEO }, text),
  getHeroChat: (displayIdHex: string, text: string): string => timedLink({ displayIdHex, type: HERO }, text),
}

/** Puts texts in place of tokens, by their marks. */
const expand = (input: string, texts: Record<string, string | undefined>) =>
  input.replace(ChatLinkUtil.replaceReg, token => texts[token[1]] ?? token)

function itemLink({ baseTpl, ...record }: Prop | Equip): string {
  const count = record.num > 1 ? `×${record.num}` : ''
  return link(record, qualityArr[baseTpl.quality], `[${baseTpl.name}${count}]`)
}

const timedLink = (record: object, text: string) => link({ ...record, time: `${TimeUtil.getTimeStamp()}` }, qualityArr[4], text)

/** No blank may stand before the words, and no angle in them: somebody's name could end the link early, or begin another one. */
const link = (record: object, colour: string, words: string) =>
  `<link${JSON.stringify(record).replaceAll(' ', '')} ${colour} ${words.replace(/[<>]/g, '')}>`
