/*
 * Keeps one tree for each role, which is watered, fertilized and picked. Watering raises the
 * number of fruits at the next picking, fertilizing raises the level and with it the prizes drawn,
 * and picking turns both into a reward and starts the ripening anew. The three share the kept
 * state but have separate timers.
 */
import { BodhiTreeMsg } from '../../../src/protocol'
import { bodhiTree as tables } from '../../templates/bodhiTree'
import { draw } from '../chance'
import { pay } from '../bag/bag'
import { isFreeFrom, now } from '../clock'
import { midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { keep } from '../Store'
import { refuse, reward } from '../system'

const HOUR = 3600_000
/** Fruit ripens for so long, and watering is free so often. */
const RIPENS = 12 * HOUR,
  WATER_REST = 8 * HOUR
/** What watering adds, the most that counts, and for how much of it there is one fruit more. */
const DRINK = 20,
  FULL = 300,
  STEP = 100

const keptOf = keep('bodhiTree', () => ({ level: 1, grow: 0, ripeTime: now() + RIPENS, waterTime: 0, fertilizeTime: 0 }))

/**
 * Takes the rows of the highest level not above the tree's: with rows for 1, 5 and 10, a tree of
 * level 7 draws from those for 5.
 */
const prizesAt = (level: number) => {
  const from = Math.max(...tables.BODHITREE_PRIZE.map(row => row.level).filter(from => from <= level))
  return tables.BODHITREE_PRIZE.filter(row => row.level === from)
}

function pick(player: Player) {
  const tree = keptOf(player.role)
  if (!isFreeFrom(tree.ripeTime)) return refuse(player, '果实还未成熟')
  // A grow of 240 gives 1 + 2 = 3 fruits and leaves 40 for the next time, so the count must be
  // taken before the remainder.
  const count = 1 + Math.floor(tree.grow / STEP),
    fruit = Array.from({ length: count }, () => draw(prizesAt(tree.level), ({ weight }) => weight).rwd)
  tree.grow %= STEP
  tree.ripeTime = now() + RIPENS
  reward(player, fruit.join('#'))
}

/** A tree of the player's own. */
export const bodhiTree: Feature = {
  shows: { [BodhiTreeMsg.DATA_REC]: ({ role }) => ({ data: keptOf(role) }) },

  answers: {
    [BodhiTreeMsg.WATER_REQ](player) {
      const tree = keptOf(player.role),
        { waterCost } = tables.BODHITREE_BASE[tree.level - 1]
      if (tree.grow >= FULL) return void refuse(player, '菩提树已经喝饱了')
      // A paid watering doesn't move the timer, so the next free one comes no later for it.
      if (isFreeFrom(tree.waterTime)) tree.waterTime = now() + WATER_REST
      else if (!pay(player, waterCost)) return
      tree.grow += DRINK
    },

    [BodhiTreeMsg.FERTILIZE_REQ](player) {
      const tree = keptOf(player.role),
        { fertilizeCost } = tables.BODHITREE_BASE[tree.level - 1]
      // A level without a cost is the last. This is asked before the free use, which would
      // otherwise raise the tree beyond it.
      if (!fertilizeCost) return void refuse(player, '菩提树已满级')
      // Free again from the next midnight, not after 24 hours.
      if (isFreeFrom(tree.fertilizeTime)) tree.fertilizeTime = midnight(now(), 1)
      else if (!pay(player, fertilizeCost)) return
      tree.level++
    },

    [BodhiTreeMsg.FRUIT_PRIZE_REQ]: player => void pick(player),
  },
}
