/** What members do for their guild day by day, and what they have of it. */
import { box, image, list } from '../../engine'
import {
  attributeLines,
  blueButton,
  chestBar,
  closeButton,
  columns,
  goldButton,
  icon,
  ink,
  levelRise,
  needBar,
  pictureButton,
  popup,
  redDot,
  row,
  words,
} from '../pieces'
import { amount } from './pieces'

/**
 * A fixed height with centred text lets captions of different font sizes share a y and still line
 * up. `GuildDonateUI` writes `fontSize: 24` after the spread, which overrides the 22 here; before
 * the spread it would be lost.
 */
const line = { height: 40, valign: 'middle', fontSize: 22 } as const

/**
 * One way to donate, with up to two gains and a cost. The donated tag starts at 456 and reaches
 * into the area of the button around 532, and neither is hidden here, so the cell has to choose
 * between them. The dot comes last to lie over the button's corner.
 */
const donation = row({ width: 630, height: 164, runtime: 'play/guild/GuildDonateCell' }, [
  image({ name: 'iconImg', x: 18, y: 24 }),
  words('', { name: 'tip', x: 150, y: 16, width: 290, fontSize: 26, color: ink.dark }),
  words('可获得:', { ...line, x: 150, y: 60 }),
  amount({ name: 'prizeBox0', x: 226, y: 60 }),
  amount({ name: 'prizeBox1', x: 336, y: 60 }),
  words('消耗:', { ...line, x: 150, y: 106 }),
  amount({ name: 'moneyBox', x: 206, y: 106 }),
  goldButton('捐献', { name: 'btnDonate', x: 532, y: 82, width: 160, height: 70, labelSize: 28 }),
  image({ name: 'donateOkTag', skin: 'img/Guild/donated.png', x: 456, y: 34 }),
  redDot('', { x: 592, y: 42 }),
])

/**
 * The panel frames the list with 10 on every side: 650 - 20 = 630 and 524 - 20 = 504. Three rows
 * of 164 with two gaps of 6 fill those 504 exactly, so a fourth donation would not fit without
 * scrolling or a new height. `nextLevelNum` wraps caption and value, so both can be hidden in one
 * go. The line about one donation a day is fixed text and does not follow any setting.
 */
export const GuildDonateUI = popup('捐献', { width: 700, height: 950 }, [
  words('仙盟等级:', { ...line, x: 40, y: 90, fontSize: 24 }),
  words('', { ...line, var: 'guildLevelLab', x: 148, y: 90, fontSize: 24, color: ink.dark }),
  box({ var: 'nextLevelNum', x: 230, y: 90, width: 370, height: 40 }, [
    words('下一等级:', { ...line, fontSize: 24 }),
    words('', { ...line, var: 'memberLab', x: 108, width: 260, fontSize: 24, color: ink.accent }),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 640, y: 110 }),
  image({ skin: 'img/baseUI/bg5.png', x: 25, y: 142, width: 650, height: 524 }),
  list({ var: 'donateList', x: 35, y: 152, width: 630, height: 504, repeatX: 1, spaceY: 6 }, donation),
  words('每天只能捐献一次，每天0点重置', { y: 682, width: 700, align: 'center', fontSize: 22 }),
  words('今日捐献:', { x: 36, y: 798, fontSize: 24 }),
  words('', { var: 'guildDonateNum', x: 36, y: 830, width: 104, align: 'center', fontSize: 26, color: ink.accent }),
  chestBar('guildDonatePro', 'prizeBox', 3, { x: 156, y: 730, width: 468 }, 'play/guild/GuildBoxCell'),
  closeButton(),
])

/**
 * The columns follow the headings in `GuildActiveUI`: the times label has its middle at 300 + 45 =
 * 345 and the activity label at 400 + 45 = 445, the same numbers as there, and the button stands
 * at 560 like the last heading. `dayTag` and `weekTag` share one spot, and `okTag` overlaps the
 * button, so a row needs one of each pair hidden.
 */
const task = row({ width: 640, height: 76, runtime: 'play/guild/GuildActiveCell' }, [
  image({ name: 'dayTag', skin: 'img/Guild/tag_day.png', x: 14, y: 20 }),
  image({ name: 'weekTag', skin: 'img/Guild/tag_week.png', x: 14, y: 20 }),
  words('', { name: 'desLab', x: 90, y: 0, width: 216, height: 74, valign: 'middle', color: ink.dark }),
  words('', { name: 'timesLab', x: 300, width: 90, height: 74, align: 'center', valign: 'middle', fontSize: 22 }),
  words('', { name: 'activeLab', x: 400, width: 90, height: 74, align: 'center', valign: 'middle', color: ink.accent }),
  image({ name: 'okTag', skin: 'img/Guild/done.png', x: 502 }),
  blueButton('前往', { name: 'btnGoTo', x: 560, y: 38, width: 124, height: 58, labelSize: 26 }),
])

/** What a level adds to all heroes. */
const bonus = <const B extends string, const L extends string>(caption: string, name: B, attrs: L, x: number) =>
  box({ var: name, x, y: 182, width: 290, height: 126 }, [
    columns([[caption, 145]], { width: 290 }),
    attributeLines({ var: attrs, x: 20, y: 46, width: 260, height: 80 }),
  ])

/**
 * The two bonus boxes mirror each other: 36 + 290 = 326 on the left, 374 + 290 = 664 on the right,
 * which leaves 36 again, with the arrow between them. The bar and the note for the highest level
 * share y = 134, so one has to give way to the other. `levelPrizeBox` covers the whole row and is
 * drawn over the preview words; `mouseThrough` lets taps on its empty parts reach `btnPrePrize`
 * beneath. Six tasks with their gaps take 6 * 81 = 486 of the list's 508, and the rest scroll.
 */
export const GuildActiveUI = popup('仙盟活跃', { width: 700, height: 1130 }, [
  words('', { var: 'activeLevelLab', y: 84, width: 700, align: 'center', fontSize: 30, color: ink.accent }),
  needBar(420, { var: 'activeProgBox', x: 140, y: 134 }),
  words('已满级', { var: 'activeProgTip', y: 134, width: 700, align: 'center', fontSize: 26, color: ink.enough }),
  bonus('当前属性', 'nowAttrBox', 'nowAttrList', 36),
  image({ var: 'attrArrow', skin: 'img/baseUI/arrow_3.png', x: 328, y: 242, width: 44, height: 28 }),
  bonus('下级属性', 'nextAttrBox', 'nextAttrList', 374),
  row(
    { width: 640, height: 146, x: 30, y: 322 },
    [
      words('升级奖励', { x: 30, y: 20, fontSize: 26, color: ink.dark }),
      words('奖励预览', { var: 'btnPrePrize', x: 30, y: 92, fontSize: 24, color: ink.accent, underline: true }),
      box({ var: 'levelPrizeBox', width: 640, height: 146, mouseThrough: true }, [
        words('', { var: 'nextLevelPrizeTip', x: 30, y: 56, width: 200, fontSize: 22 }),
        list({ var: 'levelPrize', x: 226, y: 22, width: 210, height: 100, repeatY: 1, spaceX: 10 }, icon(100)),
        goldButton('领取', { var: 'btnPrizeGet', x: 536, y: 74, width: 164, height: 70, labelSize: 30 }, [
          redDot('dotActivePrize', { right: -2, top: -4 }),
        ]),
      ]),
    ],
    1,
  ),
  words('今日已活跃:', { x: 60, y: 482 }),
  words('', { var: 'dayActiveVal', x: 196, y: 482, color: ink.accent }),
  words('本周已活跃:', { x: 390, y: 482 }),
  words('', { var: 'weekActiveValue', x: 526, y: 482, color: ink.accent }),
  columns(
    [
      ['任务简述', 150],
      ['次数上限', 345],
      ['单次活跃', 445],
      ['完成状态', 560],
    ],
    { x: 30, y: 520, width: 640 },
  ),
  list(
    { var: 'activeList', x: 30, y: 566, width: 640, height: 508, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
    task,
  ),
  closeButton(),
])

/**
 * Reuses the shared level-up window and passes it only a title picture, a caption and the name of
 * the level.
 */
export const GuildActiveUpUI = levelRise('common/Title_4.png', '活跃等级:', 'nowLevel')

/**
 * `prizeList` occurs twice: as the `var` of the outer list, with a row for each step of activity,
 * and as the `name` of the icon list inside each row. Code that looks one up has to start from the
 * right parent. The outer list lies 10 inside its panel on every side, so 584 by 810 becomes 564
 * by 790, and the row's width has to stay at 564 to match.
 */
export const GuildRewardUI = popup('活跃奖励', { width: 640, height: 960 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 90, width: 584, height: 810 }),
  list(
    { var: 'prizeList', x: 38, y: 100, width: 564, height: 790, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ', elasticEnabled: true },
    row({ width: 564, height: 122, runtime: 'play/guild/GuildRewardCell' }, [
      words('', { name: 'activeLab', x: 24, width: 230, height: 120, valign: 'middle', fontSize: 26, color: ink.dark }),
      list({ name: 'prizeList', x: 270, y: 12, width: 280, height: 96, repeatY: 1, spaceX: 10, runtime: 'uiScript/RightList' }, icon(96)),
    ]),
  ),
  closeButton(),
])
