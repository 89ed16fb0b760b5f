/*
 * Lays out the home screen of a guild: its facts and manifesto on a paper at the top, a row of
 * buttons, the cards of its activities, and a second row of buttons. Small helpers turn a line or
 * column number into a position, so the repeated parts keep even distances.
 */
import { box, image, list, panel, view } from '../../engine'
import { blueButton, closeButton, ink, pictureButton, redDot, words } from '../pieces'

const fact = <const V extends string>(caption: string, name: V, line: number) =>
  [
    words(caption, { x: 78, y: 164 + line * 47 }),
    words('', { var: name, x: 144, y: 164 + line * 47, width: 196, color: ink.dark }),
  ] as const
const pen = <const V extends string>(name: V, x: number) => pictureButton('img/baseUI/quill.png', { var: name, x, y: 176 })

/** A button in a row of four, with its dot. */
const button = <const V extends string, const D extends string = ''>(caption: string, name: V, column: number, dot = '' as D) =>
  blueButton(caption, { var: name, x: 99 + column * 184, y: 38, width: 170, labelSize: 28 }, [redDot(dot, { right: -2, top: -4 })])

/**
 * `PITCH` is the distance from one card's left edge to the next, so the gap is 178 - 170 = 8. Four
 * cards take 3 * 178 + 170 = 704.
 */
const CARD = { width: 170, height: 450 },
  PITCH = 178
/**
 * Dots belong to a column and not to a card: column 2 gives x = 2 * 178 + 146 = 502. If the order
 * of the cards in `extList` changes, the dots have to change with it.
 */
const cardDot = <const V extends string>(name: V, column: number) => redDot(name, { x: column * PITCH + 146, y: -6 })

/**
 * The middle box stretches between the two button rows and keeps the cards centred, with a gap of
 * 10 on both sides: the upper row ends at 454 + 76 = 530, the lower one begins 160 + 76 = 236 from
 * the bottom. The 450 of a card fits from a screen height of 540 + 246 + 450 = 1236. The dots come
 * after the list so that they are drawn over the cards.
 */
export const GuildUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_guild.jpg', runtime: 'uiScript/BgScaleImage' }),
  image({ skin: 'img/baseUI/paper_5.png', x: 15, y: 128, width: 720, height: 318 }),
  ...fact('名称:', 'guildNameLab', 0),
  ...fact('掌门:', 'guildMasterNameLab', 1),
  ...fact('等级:', 'guildLevelLab', 2),
  ...fact('经验:', 'guildExpLab', 3),
  ...fact('成员:', 'guildMembersLab', 4),
  pen('btnChangeName', 348),
  image({ skin: 'img/baseUI/bg5.png', x: 388, y: 152, width: 316, height: 262 }),
  words('仙盟宣言', { x: 388, y: 164, width: 316, align: 'center', color: ink.accent }),
  panel({ var: 'panelInfo', x: 404, y: 206, width: 284, height: 196, vScrollBarSkin: ' ', elasticEnabled: true }, [
    words('', { var: 'guildInfoLab', width: 284, wordWrap: true, leading: 10, color: ink.dark }),
  ]),
  pen('btnInfoEdit', 636),
  box({ width: 750, height: 76, y: 454, mouseThrough: true }, [
    button('公告', 'btnLogs', 0, 'dotLog'),
    button('招募', 'btnRecruit', 1),
    button('成员', 'btnMembers', 2, 'dotMember'),
    button('设置', 'btnSetting', 3),
  ]),
  box({ width: 750, top: 540, bottom: 246, mouseThrough: true }, [
    box({ width: PITCH * 3 + CARD.width, height: CARD.height, centerX: 0, centerY: 0 }, [
      list(
        { var: 'extList', width: PITCH * 3 + CARD.width, height: CARD.height, repeatY: 1, spaceX: PITCH - CARD.width },
        box({ ...CARD, runtime: 'play/guild/GuildExtCell' }, [image({ name: 'typeImg', skin: 'img/Guild/card_0.jpg', ...CARD })]),
      ),
      cardDot('dotActive', 0),
      cardDot('dotBoss', 1),
      cardDot('dotSkill', 2),
    ]),
  ]),
  box({ width: 750, height: 76, bottom: 160, mouseThrough: true }, [
    button('仙盟商店', 'btnShop', 0),
    button('仙盟红包', 'btnMoney', 1, 'dotEnvelope'),
    button('仙盟捐献', 'btnDonate', 2, 'dotDonate'),
    button('仙盟排名', 'btnRank', 3),
  ]),
  closeButton({ x: 720, y: 132 }),
])
