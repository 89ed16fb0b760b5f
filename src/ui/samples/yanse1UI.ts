/*
 * Shows larger pieces on one sheet, with fixed sample values in place of data. The bars of the
 * city are not rebuilt: the children of their views are put into boxes here, the upper ones after
 * a filter that looks at direct children and leaves the original array as it was. Both boxes come
 * last and so lie over the trays. The lower one starts at 845 and covers the buttons of the
 * question at 700 + 320 = 1020, so it needs mouseThrough for clicks to get past its empty parts.
 */
import { box, image, label, view } from '../../engine'
import { blueButton, goldButton, ink, title, words } from '../pieces'
import { BottomBarUI } from '../mainCity/BottomBarUI'
import { TopBarUI } from '../mainCity/TopBarUI'
import { sheet, tray } from './sheet'

/**
 * One line of the battle pass. The rank picks the medal and, with a 0 behind it, the level shown:
 * rank 2 gives Medal_2.png and "20", so a rank needs a medal picture of that number. When done is
 * true the button is greyed, and nothing else in the row changes. A row is 84 high and its paper
 * 80; the calls at 62 and 150 are 88 apart, which leaves 8 between the papers.
 */
const passRow = (y: number, rank: number, done: boolean) =>
  box({ x: 16, y, width: 658, height: 84 }, [
    image({ skin: 'img/baseUI/paper.png', width: 658, height: 80 }),
    box({ x: 16, width: 90, height: 80, runtime: 'play/rank/RankIndexCell' }, [
      image({ name: 'tag', skin: `img/baseUI/Medal_${rank}.png`, y: 4, width: 66, height: 71 }),
      words('', { name: 'num', height: 80, valign: 'middle', fontSize: 30, color: ink.dark }),
    ]),
    words(`${rank}0`, { x: 296, width: 66, height: 76, align: 'center', valign: 'middle', fontSize: 32, color: ink.dark }),
    image({ skin: 'img/baseUI/btn1.png', x: 494, y: 10, width: 140, height: 60, gray: done }, [
      label({ text: '领取', font: 'yellow_num', fontSize: 32, centerX: 0, centerY: -3, runtime: 'uiScript/BMLabel' }),
    ]),
  ])

/** Without what only developers see. */
const topBar = TopBarUI.child.filter(({ props: { var: name } }) => name !== 'labSrvTime' && name !== 'boxSpeed')

/**
 * The look shared by the numbers in the question. It is spread last, so it would win over a
 * fontSize or color given before it. The 30 in hasValue does not use it: it keeps the size of 26
 * but is red, since 30 is less than the 100 beside it.
 */
const amount = { fontSize: 26, color: ink.accent }

/** Larger pieces: a battle pass, daily activity, the bars of the city, a question about a cost. */
export const yanse1UI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  ...sheet,
  tray(30, 130, 690, 350, [
    words('基础版', { x: 30, y: 18, fontSize: 28, color: ink.dark }),
    words('等级', { y: 18, width: 690, align: 'center', fontSize: 28, color: ink.dark }),
    words('进阶版', { x: 540, y: 18, fontSize: 28, color: ink.dark }),
    passRow(62, 1, true),
    passRow(150, 2, false),
    words('重置时间：', { x: 30, y: 276 }),
    words('0:00:00', { var: 'freeRefreshCdLab', x: 150, y: 276, color: '#398f00' }),
    goldButton('解锁进阶版', { x: 556, y: 290, width: 230 }),
  ]),
  tray(30, 500, 690, 130, [
    label({ var: 'labDailyLevel', text: '12', font: 'VIP1_num', x: 30, y: 38, fontSize: 44, runtime: 'uiScript/BMLabel' }),
    words('完成每日与每周任务领取豪华奖励', { x: 130, y: 20 }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 126, y: 68, width: 530, height: 30 }),
    image({ var: 'dailyActivePro', skin: 'img/baseUI/Progress4.png', x: 132, y: 74, width: 518, height: 18, runtime: 'uiScript/ProgBar' }),
    label({
      var: 'dailyActive',
      text: '40/100',
      x: 126,
      y: 64,
      width: 530,
      height: 36,
      align: 'center',
      valign: 'middle',
      fontSize: 22,
      color: ink.light,
      stroke: 4,
      strokeColor: '#33242a',
    }),
  ]),
  tray(75, 700, 600, 380, [
    image({ skin: 'img/baseUI/rise_2.png', x: 130, y: -24 }),
    title('招募', { x: 150, y: -18, width: 300, height: 62, fontSize: 42 }),
    words('剩余次数:', { x: 220, y: 68 }),
    words('3', { var: 'times', x: 336, y: 66, ...amount }),
    box({ var: 'moneyTipBox', width: 600, height: 200 }, [
      box({ var: 'moneyTip0', y: 112, width: 600, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
        box({ name: 'midBox', height: 44, centerX: 0 }, [
          words('是否确定花费', { height: 44, valign: 'middle' }),
          words('100', { name: 'moneyValue', height: 44, valign: 'middle', ...amount }),
          box({ name: 'moneyType', width: 44, height: 44 }),
          words('发布招募广告？', { height: 44, valign: 'middle' }),
        ]),
      ]),
      box({ var: 'moneyTip1', y: 160, width: 600, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
        box({ name: 'midBox', height: 44, centerX: 0 }, [
          words('发布消耗:', { height: 44, valign: 'middle' }),
          box({ name: 'moneyType', width: 44, height: 44 }),
          words('30', { name: 'hasValue', height: 44, valign: 'middle', fontSize: 26, color: '#db1b0d' }),
          words('/100', { name: 'moneyValue', height: 44, valign: 'middle', ...amount }),
        ]),
      ]),
    ]),
    box({ var: 'freeTipBox', y: 206, width: 600, height: 34 }, [
      words('(每日首次发布公告免费)', { width: 600, align: 'center', fontSize: 22, color: '#398f00' }),
    ]),
    words('是否确定发布招募公告？', { y: 244, width: 600, align: 'center' }),
    blueButton('取消', { x: 180, y: 320 }),
    goldButton('确定', { x: 420, y: 320 }),
  ]),
  box({ width: 750, height: 550, mouseThrough: true }, topBar),
  box({ y: 845, width: 750, height: 489, mouseThrough: true }, BottomBarUI.child),
])
