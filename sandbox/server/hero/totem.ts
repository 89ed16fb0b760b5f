/*
 * Raises the totems of the camps in two ways: paid injections fill up a level, and offered heroes
 * bring a grade. Both change the record that totemsOf finds and send it back whole, then report
 * that the heroes changed, because their attributes draw on it.
 */
import { TotemMsg } from '../../../src/protocol'
import { totem as tables } from '../../templates/totem'
import { pay } from '../bag/bag'
import { readOffer, takeOffer } from './materials'
import type { Feature, Player } from '../Player'
import { refuse } from '../system'
import { gradeOf, levelOf, totemsOf } from './totems'

/**
 * The first row sets the limits for the totems of all camps.
 */
const MAX = tables.TOTEM[0]

function setTotem(player: Player, camp: number, level: number, grade: number) {
  const item = totemsOf(player.role).find(({ tid }) => tid === camp)!
  // Values beyond the limits are pulled back to them, and injections towards the next level start
  // again at 0.
  Object.assign(item, {
    level: Math.min(Math.max(1, level), MAX.maxLevel),
    grade: Math.min(Math.max(0, grade), MAX.maxGrade),
    injectNum: 0,
  })
  player.send(TotemMsg.ONE_DATA_REC, { item, isLevelUp: false })
  player.changed('heroes')
}

/** Each camp's totem grows by injections, and by heroes that are given to it. */
export const totem: Feature = {
  enter: player => player.send(TotemMsg.DATA_REC, { data: totemsOf(player.role) }),

  answers: {
    [TotemMsg.LEVEL_UP_REQ](player, { tid }) {
      const item = totemsOf(player.role).find(totem => totem.tid === tid)
      if (!item) return
      const { needTimes, costItem, costM0 } = levelOf(item),
        isTop = item.level >= MAX.maxLevel
      // At the top level injections still count, but only up to needTimes.
      if ((isTop && item.injectNum >= needTimes) || !pay(player, `${costItem}#${costM0}`)) return
      item.injectNum++
      item.totalInjectNum++
      // With needTimes at 10, the tenth injection raises the level and sets the count back to 0.
      // At the top level it stays at 10, and the next request is turned away.
      const isLevelUp = !isTop && item.injectNum >= needTimes
      if (isLevelUp) Object.assign(item, { level: item.level + 1, injectNum: 0 })
      player.send(TotemMsg.ONE_DATA_REC, { item, isLevelUp })
      player.changed('heroes')
    },

    [TotemMsg.GRADE_UP_REQ](player, { tid, cs }) {
      const item = totemsOf(player.role).find(totem => totem.tid === tid)
      if (!item || item.grade >= MAX.maxGrade) return
      // The row of the present grade holds the price of the next one.
      const { costHero, needLevel, costItem } = gradeOf(item)
      if (item.level < needLevel) return void refuse(player, `图腾${needLevel}级可进阶`)
      const offer = readOffer(player, costHero, cs.options)
      // Heroes are used up only after the items are paid.
      if (!offer || !pay(player, costItem)) return
      takeOffer(player, offer)
      item.grade++
      player.send(TotemMsg.ONE_DATA_REC, { item, isLevelUp: false })
      player.changed('heroes')
    },
  },

  commands: {
    英雄: {
      totem: {
        name: '图腾',
        desc: '设定一个阵营的图腾',
        params: ['阵营', '等级', '阶数'],
        run: (player, [camp, level, grade]) => setTotem(player, Number(camp) || 1, Number(level) || 1, Number(grade) || 0),
      },
    },
  },
}
