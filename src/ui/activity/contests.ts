import { quest, questPage } from '../pieces'

const task = quest({ width: 710, height: 141, runtime: 'play/activity/actTask/ActTaskCell' })

export const ActTaskUI = questPage('icon/hengfu10003.png', task, { time: true })
export const ActCountTaskUI = questPage('icon/hengfu10001.png', task, { time: true })
export const LimitEliteUpStarUI = questPage('icon/hengfu10014.jpg', task, { time: true })
