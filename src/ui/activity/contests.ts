/*
 * Lays out task events on a shared quest page, one of them with a ranking and a popup of prizes.
 * The pages differ mainly in their banner.
 */
import { view } from '../../engine'
import { closeButton, pictureButton, popup, prizePanel, quest, questPage, words } from '../pieces'
import { playerRanks } from '../rank/pieces'

/**
 * One row layout serves all three task pages, so an edit here shows on each of them.
 */
const task = quest({ width: 710, height: 141, runtime: 'play/activity/actTask/ActTaskCell' })

export const ActTaskUI = questPage('icon/hengfu10003.png', task, { time: true })
export const LimitEliteUpStarUI = questPage('icon/hengfu10014.jpg', task, { time: true })

/**
 * Takes just the children of the quest page to put two buttons after them, so the size of the
 * outer view is set again here.
 */
export const ActCountTaskUI = view({ width: 750, top: 0, bottom: 0 }, [
  ...questPage('icon/hengfu10001.png', task, { time: true }).child,
  pictureButton('img/Activity/tab2.png', { var: 'btnRank', x: 348, y: 72 }),
  pictureButton('img/Activity/tab1.png', { var: 'btnRwd', x: 442, y: 72 }),
])

export const ActCountTaskRankUI = playerRanks('详情排行', '累计次数', 'play/activity/actCountTask/ActCountTaskRankCell', 'power', 'myNum')

export const ActCountTaskRwdUI = popup('奖励预览', { width: 680, height: 980 }, [
  prizePanel({ x: 25, top: 70, bottom: 60 }),
  words('活动结束后，奖励通过邮件发放', { bottom: 66, width: 680, align: 'center', fontSize: 22 }),
  closeButton(),
])
