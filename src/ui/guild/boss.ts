/** The boss whom all members of a guild wear down together. */
import { box, image, list } from '../../engine'
import { damageResult, gain } from '../battle/duelResult'
import {
  blueButton,
  closeButton,
  damageTop,
  goldButton,
  icon,
  ink,
  needBar,
  outlined,
  ownRank,
  pictureButton,
  popup,
  prizePanel,
  rankRow,
  rankValue,
  row,
  thumbButton,
  thumbs,
  title,
  ways,
  words,
} from '../pieces'
import { ownPlace, rankPage } from '../rank/pieces'

/**
 * The picture area of the boss popup. `strip` takes its width and `damageTop` its x, so those
 * follow when it changes.
 */
const stage = { x: 24, y: 70, width: 642, height: 436 }
/**
 * As high as a strip, so that words given the strip's y are centred in it.
 */
const line = { height: 50, valign: 'middle' } as const
/**
 * Only the image is half transparent; words are added beside it and not inside, and so keep their
 * full strength.
 */
const strip = (y: number) => image({ skin: 'img/baseUI/black.png', y, width: stage.width, height: 50, alpha: 0.5 })

/** What the boss pays, on a paper of its own. */
const prizes = <const L extends string>(name: L, caption: string, x: number) =>
  row({ x, y: 568, width: 313, height: 158 }, [
    words(caption, { y: 12, width: 313, align: 'center', color: ink.accent }),
    list({ var: name, x: 56, y: 48, width: 202, height: 94, repeatY: 1, spaceX: 14, hScrollBarSkin: ' ' }, icon(94)),
  ])

/**
 * Children of the stage are placed relative to it, and later ones are drawn over earlier ones, so
 * the order is background, model, strips, words. Clipping cuts off the background, which starts at
 * -54, -330. The lower strip ends flush with the stage: 386 + 50 = 436. The two prize papers line
 * up with its edges, as 24 + 313 + 16 = 353 and 353 + 313 = 666 = 24 + 642. In each, two icons of
 * 94 and a gap of 14 fill the list's 202.
 */
export const GuildBossUI = popup('仙盟副本', { width: 690, height: 964 }, [
  box({ ...stage, clip: true }, [
    image({ var: 'imgBg', x: -54, y: -330 }),
    box({ var: 'boxModel', x: 290, y: 60, width: 230, height: 312 }),
    strip(0),
    image({ skin: 'img/baseUI/cp_1.png', x: 12, y: 7 }),
    words('', { ...line, var: 'buffTipLab', x: 54, width: 220, color: '#8fe06a' }),
    words('0:00:00', { ...line, var: 'buffCdTime', x: 290, width: 150, color: ink.light }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnAddBuff', x: 460, y: 25 }),
    strip(386),
    words('第一章 村帮', { ...line, var: 'nameLab', x: 16, y: 386, width: 250, color: ink.light }),
    title('', { var: 'bossName', x: 320, y: 384, width: 210, height: 50, fontSize: 36 }),
  ]),
  damageTop('伤害行榜前三', { x: stage.x, y: 126 }),
  ways({ btnTips: 'rules', btnRwd: 'rewards', btnNotice: 'notice' }, { x: 578, y: 76 }),
  box({ var: 'noticeCdBox', x: 566, y: 366, width: 100, height: 36 }, [
    words('00:00:00', { ...outlined, var: 'noticeCdLab', width: 100, align: 'center', fontSize: 22 }),
  ]),
  needBar(642, { var: 'hpPro', x: 24, y: 522 }),
  prizes('damagePrizeList', '伤害奖励', 24),
  prizes('killPrizeList', '击杀奖励', 353),
  words('击杀奖励通过邮件发放', { y: 736, width: 690, align: 'center', fontSize: 22 }),
  words('免费次数:', { x: 110, y: 776 }),
  words('', { var: 'times', x: 226, y: 776, width: 60, color: ink.dark }),
  words('剩余购买次数:', { x: 392, y: 776 }),
  words('', { var: 'buyTimes', x: 556, y: 776, width: 60, color: ink.dark }),
  blueButton('扫荡', { var: 'btnMop', x: 190, y: 858 }),
  goldButton('挑战', { var: 'btnFight', x: 500, y: 858 }),
  closeButton(),
])

/**
 * `DAMAGE` is used for the heading, the rows and the player's own row, which keeps the three
 * aligned; `NAME` does the same for the width of the names.
 */
const DAMAGE = 428,
  NAME = 120,
  value = { width: 150, fontSize: 28 }

/**
 * The ranking rows and the player's own row show the same things, but the rows are repeated and
 * use `name`, while the own row exists once and uses `var` names beginning with `my`.
 */
export const GuildBossRankUI = rankPage(
  '伤害排行榜',
  [
    ['玩家名称', 290],
    ['累计伤害', DAMAGE],
  ],
  rankRow(
    { runtime: 'play/guild/boss/GuildBossRankCell' },
    [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName', width: NAME }],
    [rankValue(DAMAGE, { ...value, name: 'damage' }), thumbButton],
  ),
  ownRank(
    ownPlace,
    'myIndexBox',
    'myPlayerHeadBox',
    'myPlayerName',
    [rankValue(DAMAGE, { ...value, var: 'myDamage' }), thumbs('myThumbs', 'myAdmiredTimes')],
    NAME,
  ),
)

/**
 * The panel ends 60 above the bottom and the note 66, so the note lies on the panel's lower edge
 * and has to come after it to be drawn on top.
 */
export const GuildBossRewardUI = popup('排名奖励', { width: 680, height: 980 }, [
  prizePanel({ x: 25, top: 70, bottom: 60 }),
  words('奖励在结算完成后通过邮件发放', { var: 'dayTipLab', bottom: 66, width: 680, align: 'center', fontSize: 22 }),
  closeButton(),
])

/**
 * Reuses the battle result for damage and adds one line of its own, the contribution gained, under
 * `donateBox`.
 */
export const GuildVitoryUI = damageResult('仙盟副本', 470, [gain('donateBox', '获得贡献:', 366)])
