/*
 * Builds the popup for the boss of the whole server: a line of boss icons, the clipped scene with
 * the bonus and the ranking, the health bar with five chests, a preview of rewards and the
 * controls to fight. The bar's place is shared by its frame, its filling, the chests and their
 * labels, so all of them follow one constant.
 */
import { box, image, list, script } from '../../engine'
import {
  attempts,
  closeButton,
  damageTop,
  goldButton,
  icon,
  ink,
  outlined,
  pictureButton,
  popup,
  timeLeft,
  title,
  ways,
  words,
} from '../pieces'

/** The bar of the boss's health. */
const BAR = { x: 90, y: 668, width: 575 }

/** A chest by the share of the bar that it stands at. */
const chest = <const N extends 0 | 1 | 2 | 3 | 4>(i: N) => {
  // Index 0 stands at 0.8 of the bar and index 4 at its left end, so a bar that empties towards
  // the left passes them in index order. Chest 0 has its middle at 90 + 0.8 × 575 = 550 and its
  // left edge 39 px before that, at 511. Its label reads 80 - 20 × 0 = 80%; the last one has a
  // word instead of 0%. The picture changes with the index too: 2 for the first two, 4 for the
  // next two, 6 for the last.
  const share = (4 - i) / 5
  return [
    box({ var: `hpRwdBox${i}`, x: BAR.x + share * BAR.width - 39, y: BAR.y - 74, width: 78, height: 70, runtime: 'play/common/Chest' }, [
      image({ name: 'close', skin: `img/baseUI/chest_${i < 2 ? 2 : i < 4 ? 4 : 6}.png`, width: 78, height: 69 }),
      image({ name: 'got', skin: 'img/baseUI/get.png', x: 2, y: 8, scaleX: 0.86, scaleY: 0.86 }),
      script('uiScript/ScaleClick'),
    ]),
    words(i < 4 ? `${80 - 20 * i}%` : '击杀', {
      x: BAR.x + share * BAR.width - 40,
      y: BAR.y + 30,
      width: 80,
      align: 'center',
      fontSize: 22,
      color: ink.dark,
    }),
  ] as const
}

/**
 * Keeps the three parts of the bonus line level, though each is a text of its own with its own
 * colour.
 */
const line = { height: 40, valign: 'middle' } as const

/**
 * The chests come after the bar and so are drawn over it. Seven boss icons fit without scrolling:
 * 7 × 96 + 6 × 3 = 690 of 693. In the note about mail, stroke: 0 must follow the spread of
 * outlined, since the later key wins.
 */
export const QuanfuBossUI = popup('全服BOSS', { width: 741, height: 1085 }, [
  list(
    { var: 'bossList', x: 24, y: 58, width: 693, height: 96, repeatY: 1, spaceX: 3 },
    box({ width: 96, height: 96, runtime: 'play/zoneBoss/view/ZoneBossIconCell' }, [
      box({ name: 'boxCtn', width: 96, height: 96 }),
      image({ name: 'lockImg', skin: 'img/baseUI/suo1.png', x: 24, y: 18, width: 48, height: 52, mouseEnabled: false }),
      image({ name: 'behitImg', skin: 'img/baseUI/vitory.png', x: 38, y: -2, width: 58, height: 58, mouseEnabled: false }),
    ]),
  ),
  box({ x: 24, y: 164, width: 693, height: 410, clip: true }, [
    image({ skin: 'common/battle_bg5.jpg', x: -28, y: -560 }),
    box({ var: 'boxModel', x: 367, y: 110, width: 230, height: 330, scaleX: 0.66, scaleY: 0.66 }),
    image({ skin: 'img/baseUI/black.png', y: 352, width: 693, height: 58, alpha: 0.5 }),
    words('攻击加成+', { ...line, x: 16, y: 361, color: ink.light }),
    words('16%', { ...line, var: 'buffTipLab', x: 128, y: 361, width: 60, color: '#8fe06a' }),
    words('0:00:00', { ...line, var: 'buffCdTime', x: 190, y: 361, color: ink.light }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnAddBuff', x: 340, y: 381 }),
    title('', { var: 'bossName', x: 420, y: 354, width: 210, height: 54, fontSize: 36 }),
  ]),
  damageTop('伤害排行', { x: 24, y: 164 }),
  ways({ btnTips: 'rules', btnRwd: 'rewards' }, { x: 626, y: 170 }),
  image({ skin: 'img/baseUI/Progress4bg.png', x: BAR.x - 5, y: BAR.y - 5, width: BAR.width + 10 }),
  image({ var: 'bossHpBar', skin: 'img/baseUI/Progress4.png', x: BAR.x, y: BAR.y, width: BAR.width, runtime: 'uiScript/ProgBar' }),
  ...chest(0),
  ...chest(1),
  ...chest(2),
  ...chest(3),
  ...chest(4),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 734, width: 681, height: 172 }),
  words('奖励预览', { x: 60, y: 742, width: 260, align: 'right', fontSize: 26, color: ink.accent }),
  words('', { var: 'labHurt', x: 340, y: 744, width: 350, fontSize: 22 }),
  list(
    {
      var: 'hurtRwdList',
      x: 90,
      y: 778,
      width: 561,
      height: 92,
      repeatY: 1,
      spaceX: 14,
      hScrollBarSkin: ' ',
      runtime: 'uiScript/CenterList',
    },
    icon(90),
  ),
  words('击杀奖励通过邮件发放', { ...outlined, stroke: 0, y: 874, width: 741, align: 'center', fontSize: 20, color: ink.body }),
  timeLeft('cdTimeLab', '活动时间：', { x: 34, y: 920 }),
  attempts('freeTimes', '挑战次数：', { x: 430, y: 912 }, 'btnAdd'),
  goldButton('挑战', { var: 'btnFight', x: 370, y: 1000, width: 230 }),
  closeButton(),
])
