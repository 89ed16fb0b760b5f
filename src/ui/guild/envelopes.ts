/** Envelopes with money for the members of a guild. */
import { box, image, type LayoutNode, list, type Props, tab } from '../../engine'
import {
  blueButton,
  closeButton,
  emptyNoteOf,
  goldButton,
  icon,
  ink,
  outlined,
  pictureButton,
  popup,
  rankRow,
  row,
  wordTab,
  words,
} from '../pieces'
import { amount } from './pieces'

/**
 * The size of a full envelope in pixels. The picture, the mask and the surrounding box take it
 * from here, so they keep covering each other exactly. A cell of getEnvelopeList is 290 wide,
 * which is why its cover stands at x 15: (290 - 260) / 2.
 */
const COVER = { width: 260, height: 360 }
/** An envelope with its name and, below its seal, a text; `more` lies over it. */
const envelope = <const V extends string, const R extends string, const C extends readonly LayoutNode[]>(
  props: Props & { var?: V; runtime: R },
  text: string,
  more: C,
) =>
  box({ ...COVER, ...props }, [
    image({ name: 'icon', skin: 'img/Guild/envelope_0.png', ...COVER }),
    image({ name: 'nameImg', skin: 'img/Guild/envelope_name_0.png', centerX: 0, y: 28 }),
    words('', { ...outlined, name: text, x: 10, y: 282, width: 240, align: 'center' }),
    ...more,
  ])

/**
 * The mask has the size of the whole envelope and goes in as `more`, so it lies over picture, name
 * and text alike. The one constant serves all three kinds, so a change here reaches each of them.
 */
const cover = image({ name: 'maskImg', skin: 'img/Guild/envelope_mask.png', ...COVER })
/**
 * `place` is spread between `var` and `runtime`, so a caller sets position and scale while the
 * cell class stays fixed. 'tipLab' is the name under which the text below the seal can be found in
 * the cell.
 */
const kind = <const V extends string>(name: V, place: Props) =>
  envelope({ var: name, ...place, runtime: 'play/guild/envelope/GuildEnvelopeTypeCell' }, 'tipLab', [cover])
/**
 * At 0.8 a side envelope measures 208 by 288. The left one runs from x 2 to 210 and the right one
 * from 440 to 648, which leaves 2 pixels at either edge of the 650 wide page. With y 56 their
 * middle lies at 56 + 144 = 200, the same height as that of the full-size envelope at y 20 (20 +
 * 180). A new scale therefore needs a new y and a new x on the right.
 */
const SMALL = 0.8
/** Where the three kinds lie. */
const left = { x: 2, y: 56, scaleX: SMALL, scaleY: SMALL },
  right = { ...left, x: 440 }

/**
 * Shared by sendBox, getBox and rankBox, which lie exactly on top of each other, so just one of
 * them can be shown at a time. The width of 650 leaves 25 on both sides of the 700 wide window.
 * `mouseThrough` lets a press on an empty spot reach what lies beneath.
 */
const page = { x: 25, y: 140, width: 650, height: 860, mouseThrough: true } as const
/**
 * Captions and values differ in font size; the same height with `valign` 'middle' keeps them on
 * one line all the same. `as const` preserves 'middle' as a literal type instead of widening it to
 * string.
 */
const line = { height: 44, valign: 'middle' } as const
/**
 * Both arrows sit at y 200, level with the middle of the envelopes, and use one picture, the left
 * one turned by 180 degrees. Their x values 26 and 624 add up to the page width of 650, so they
 * mirror each other.
 */
const button = { y: 200, scaleX: 1.2, scaleY: 1.2 }

/**
 * In sendBox, envelopeBox1 comes last of the three because it spans 195 to 455 and overlaps its
 * neighbours by 15 pixels on either side; placed earlier it would be partly covered. The label
 * padding of btnSend moves its caption to the right, as the currency and the price occupy the
 * left. In getEnvelopeList two cells of 290 and a gap of 20 fill the width of 600. In rankBox,
 * rankEmptyLab and rankFirstBox share one place and are alternatives. Parts of repeated cells have
 * a `name` instead of a `var`, because a single `var` could not stand for many rows.
 */
export const GuildEnvelopeUI = popup('仙盟红包', { width: 700, height: 1060 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 25, y: 126, width: 650, height: 880 }),
  tab({ var: 'tabType', x: 40, y: 70, selectedIndex: 0 }, [
    wordTab(0, '发红包', 206, 'dotSendEnvelope'),
    wordTab(1, '抢红包', 206, 'dotEnvelope'),
    wordTab(2, '发红包榜', 206),
  ]),
  box({ ...page, var: 'sendBox' }, [
    kind('envelopeBox0', left),
    kind('envelopeBox2', right),
    kind('envelopeBox1', { x: 195, y: 20 }),
    pictureButton('img/herocut/Arrow_4.png', { ...button, var: 'btnSendLeft', x: 26, rotation: 180 }),
    pictureButton('img/herocut/Arrow_4.png', { ...button, var: 'btnSendRight', x: 624 }),
    words('', { var: 'sendTimesLab', y: 398, width: 650, align: 'center', fontSize: 22 }),
    row({ x: 12, y: 440, width: 626, height: 300 }, [
      words('红包信息', { y: 16, width: 626, align: 'center', fontSize: 26, color: ink.accent }),
      words('红包金额:', { ...line, x: 28, y: 58 }),
      amount({ var: 'sendMoneyBox', x: 142, y: 60, width: 190 }),
      words('个数:', { ...line, x: 390, y: 58 }),
      words('', { ...line, var: 'sendEnvelopeNum', x: 456, y: 58, fontSize: 26, color: ink.dark }),
      words('红包寄语:', { ...line, x: 28, y: 106 }),
      words('', { ...line, var: 'sendEnvelopeTip', x: 142, y: 106, width: 460, color: ink.dark }),
      words('发放者奖励:', { ...line, x: 28, y: 196 }),
      list({ var: 'senderPrizeList', x: 170, y: 166, width: 440, height: 110, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(106)),
    ]),
    goldButton('发红包', { var: 'btnSend', x: 325, y: 796, width: 300, labelPadding: '0,0,6,110' }, [
      box({ var: 'sendbtnMoneyType', x: 38, y: 14, width: 44, height: 44 }),
      words('', { var: 'sendbtnMoneyNum', x: 86, y: 12, width: 80, height: 44, valign: 'middle', fontSize: 28, color: ink.gold }),
    ]),
  ]),
  box({ ...page, var: 'getBox' }, [
    list(
      { var: 'getEnvelopeList', x: 25, y: 8, width: 600, height: 840, repeatX: 2, spaceX: 20, spaceY: 16, vScrollBarSkin: ' ' },
      box({ width: 290, height: 410, runtime: 'play/guild/envelope/GuildEnvelopeCell' }, [
        image({ name: 'icon', skin: 'img/Guild/envelope_0.png', ...COVER, x: 15 }),
        image({ name: 'nameImg', skin: 'img/Guild/envelope_name_0.png', centerX: 0, y: 28 }),
        words('', { ...outlined, name: 'tip', x: 25, y: 282, width: 240, align: 'center' }),
        words('', { name: 'fromTip', y: 368, width: 290, align: 'center', fontSize: 22 }),
        box({ ...COVER, name: 'okTagBox', x: 15 }, [
          image({ skin: 'img/Guild/envelope_mask.png', ...COVER }),
          image({ name: 'getType', skin: 'img/baseUI/gou.png', centerX: 0, y: 150 }),
        ]),
      ]),
    ),
    emptyNoteOf('getEmptyBox', '还没有人发红包'),
  ]),
  box({ ...page, var: 'rankBox' }, [
    row(
      { x: 10, y: 8, width: 630, height: 170 },
      [
        words('虚位以待!', { var: 'rankEmptyLab', width: 630, height: 168, align: 'center', valign: 'middle', fontSize: 32 }),
        box({ var: 'rankFirstBox', width: 630, height: 170, mouseThrough: true }, [
          image({ skin: 'img/baseUI/Medal_1.png', x: 24, y: 38 }),
          box({ var: 'rankFirstHeadBox', x: 126, y: 25, width: 120, height: 120 }),
          words('', { var: 'rankFirstName', x: 266, width: 170, height: 168, valign: 'middle', fontSize: 30, color: ink.dark }),
          blueButton('查看详情', { var: 'rankFirstDetailBtn', x: 528, y: 86, width: 164, height: 66, labelSize: 28 }),
        ]),
      ],
      1,
    ),
    list(
      { var: 'rankList', x: 10, y: 190, width: 630, height: 660, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
      rankRow(
        { runtime: 'play/guild/envelope/GuildEnvelopeRankCell' },
        [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }],
        [
          words('发放总价值:', { x: 412, y: 26, fontSize: 22 }),
          words('', { name: 'totalValue', x: 530, y: 24, width: 90, color: ink.dark }),
          words('发放红包数:', { x: 412, y: 66, fontSize: 22 }),
          words('', { name: 'totalNum', x: 530, y: 64, width: 90, color: ink.dark }),
        ],
      ),
    ),
    emptyNoteOf('rankEmptyBox', '还没有人发过红包', { x: 95, y: 340 }),
  ]),
  closeButton(),
])

/**
 * envelopeNameLab is an image without a skin here; centerX keeps it in the middle whatever the
 * width of the picture it is given. In a row of getList, myTagImg is as large as the row and comes
 * first, so it marks the background without hiding the texts. A row takes 116 + 6 = 122 pixels, so
 * the height of 550 shows four full rows and part of a fifth, and the rest is reached by
 * scrolling.
 */
export const GuildEnvelopeGetUI = popup('红包详情', { width: 660, height: 980 }, [
  image({ var: 'envelopeNameLab', centerX: 0, y: 66 }),
  words('', { var: 'envelopeTipLab', y: 136, width: 660, align: 'center', color: ink.accent }),
  box({ var: 'envelopeHeadBox', x: 140, y: 176, width: 100, height: 100 }),
  words('', { var: 'envelopeMasterLab', x: 260, y: 176, width: 350, height: 100, valign: 'middle', fontSize: 30, color: ink.dark }),
  image({ skin: 'img/baseUI/bg5.png', x: 25, y: 290, width: 610, height: 570 }),
  list(
    { var: 'getList', x: 35, y: 300, width: 590, height: 550, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ', elasticEnabled: true },
    row({ width: 590, height: 116, runtime: 'play/guild/envelope/GuildEnvelopeGetCell' }, [
      image({ name: 'myTagImg', skin: 'img/Guild/main_mask.png', width: 590, height: 116 }),
      box({ name: 'head', x: 16, y: 12, width: 88, height: 88 }),
      words('', { name: 'name', x: 118, y: 22, width: 250, fontSize: 26, color: ink.dark }),
      words('', { name: 'time', x: 118, y: 66, width: 250, fontSize: 22 }),
      image({ name: 'luckyTag', skin: 'img/Guild/lucky.png', x: 340, y: 20 }),
      amount({ name: 'money', x: 444, y: 36 }, { width: 82, align: 'right' }),
    ]),
  ),
  words('剩余个数:', { x: 60, y: 880 }),
  words('', { var: 'envelopeNumLab', x: 174, y: 880, color: ink.dark }),
  words('剩余时间:', { x: 330, y: 880 }),
  words('', { var: 'envelopeTimeLab', x: 444, y: 880, color: ink.dark }),
  closeButton(),
])
