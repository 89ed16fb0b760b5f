/*
 * Lays out the task board: tabs for open and running tasks, the player's currencies, the task list
 * and the buttons for the whole board. A row holds the parts for every state of a task at once.
 * Its cost and its countdown overlap at the top right, and its two buttons overlap at the bottom
 * right, so the row's cell has to show the ones that fit and hide the rest. The `money` and
 * `amount` pieces are shared by the places that use a `MoneyCell`, which keeps the child names
 * `moneyType` and `moneyValue` the same in each.
 */
import { box, image, label, list, tab } from '../../engine'
import {
  blueButton,
  closeButton,
  contestWay,
  emptyNote,
  goldButton,
  icon,
  ink,
  pictureButton,
  popup,
  row,
  title,
  words,
  wordTab,
} from '../pieces'

/** A currency and its amount, side by side. */
const money = { name: 'moneyType', width: 40, height: 40 },
  amount = { name: 'moneyValue', x: 44, height: 40, valign: 'middle', fontSize: 26, color: ink.dark } as const

/** A task with its grade on a ribbon, its prize, and at the right what its state allows. */
const task = row({ width: 640, height: 185, runtime: 'play/rewardTask/RewardTaskCell' }, [
  image({ name: 'lineImg', skin: 'img/maoxian/sign_0.png', x: 8, y: 10, width: 400 }),
  title('', { name: 'taskName', x: 30, y: 10, width: 340, height: 50, fontSize: 30, align: 'left' }),
  list({ name: 'prizeList', x: 24, y: 70, width: 340, height: 100, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(100)),
  box({ name: 'moneyBox', x: 430, y: 24, width: 190, height: 40 }, [
    words('消耗:', { height: 40, valign: 'middle' }),
    box({ name: 'costBox', x: 62, width: 120, height: 40, runtime: 'play/common/cell/MoneyCell' }, [box(money), words('', amount)]),
  ]),
  box({ name: 'timeProBox', x: 412, y: 24, width: 200, height: 56 }, [
    words('', { name: 'cdTimeLab', width: 200, align: 'center', fontSize: 26, color: ink.dark }),
    image({ skin: 'img/baseUI/Progress4bg.png', y: 34, width: 200, height: 20 }),
    image({ name: 'pro', skin: 'img/baseUI/Progress4.png', x: 5, y: 39, width: 190, height: 10, runtime: 'uiScript/ProgBar' }),
  ]),
  goldButton('接取', { name: 'btnGet', x: 512, y: 122, width: 180 }),
  blueButton('', { name: 'btnMoneyGet', x: 512, y: 126, width: 200 }, [
    box({ name: 'getMoneyBox', x: 20, y: 13, width: 44, height: 44 }),
    words('', { name: 'tipLab', x: 66, width: 124, height: 70, valign: 'middle', fontSize: 28, color: ink.blue }),
  ]),
])

/**
 * `btnRefresh` and `btnGetAllPrize` have the same place and width, so no more than one may be
 * visible at a time. Within `btnRefresh`, the free caption and the priced one overlap in the same
 * way. `m2MoneyBox` has no runtime here, unlike `moneyBox`: its icon and amount carry their own
 * `var` and must be filled one by one. Rows are 185 high with a gap of 8, so the list's 616 shows
 * three whole rows and part of a fourth. The popup opens on the first tab.
 */
export const RewardTaskUI = popup('悬赏任务', { width: 720, height: 940 }, [
  tab({ var: 'tabType', x: 40, y: 96, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '任务'),
    wordTab(1, '进行中', 150, 'dotComTask'),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnHelp', x: 400, y: 124 }),
  box({ x: 446, y: 104, width: 250, height: 44 }, [
    image({ skin: 'img/baseUI/di_num.png', width: 240, height: 44 }),
    box({ var: 'm2MoneyBox', width: 240, height: 44 }, [
      box({ var: 'm2MoneyGrid', x: 8, y: 2, width: 40, height: 40 }),
      words('', { var: 'm2MoneyValue', x: 56, width: 180, height: 42, valign: 'middle', color: ink.dark }),
    ]),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 156, width: 664, height: 640 }),
  list({ var: 'taskList', x: 40, y: 168, width: 640, height: 616, repeatX: 1, spaceY: 8, vScrollBarSkin: ' ' }, task),
  emptyNote('没有这样的任务'),
  box({ x: 40, y: 828, width: 170, height: 44 }, [
    image({ skin: 'img/baseUI/di_num.png', width: 170, height: 44 }),
    box({ var: 'moneyBox', x: 8, y: 2, width: 150, height: 40, runtime: 'play/common/cell/MoneyCell' }, [box(money), words('', amount)]),
  ]),
  blueButton('', { var: 'btnRefresh', x: 360, y: 850, width: 230 }, [
    label({
      var: 'refreshBtn',
      text: '免费刷新',
      width: 230,
      height: 70,
      align: 'center',
      valign: 'middle',
      fontSize: 32,
      color: ink.blue,
    }),
    box({ var: 'refreshMoney', x: 26, y: 15, width: 190, height: 40, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'midBox', width: 190, height: 40 }, [
        box(money),
        words('', { ...amount, fontSize: 30, color: ink.blue }),
        words('刷新', { x: 100, height: 40, valign: 'middle', fontSize: 30, color: ink.blue }),
      ]),
    ]),
  ]),
  goldButton('一键领取', { var: 'btnGetAllPrize', x: 360, y: 850, width: 230 }),
  blueButton('悬赏特权', { var: 'btnPrivilege', x: 590, y: 850, width: 180, labelSize: 28 }),
  contestWay('btnActRwdTask', 1010, { x: 100, y: 42 }),
  closeButton(),
])
