/*
 * Lets a player fight a boss that is measured by damage, not by its death. A request passes
 * through fight, which checks for a try, sets up the foe and hands startFight a callback that
 * turns the damage of the play into levels, books the try and answers with the reward. The best
 * level is kept per role and shown by a message of its own.
 */
import { WorldBossMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { boss as tables } from '../../templates/boss'
import { rewardOf, startFight } from '../battle/fights'
import { damageIn } from '../battle/script'
import { BOSS_ROUNDS, boss } from '../battle/sides'
import { hasTry, playTimesOf, takeTry } from './floors'
import { every, keepDuring } from '../offer/periods'
import type { Feature, Player } from '../Player'

/**
 * The same period is used to keep the best level and to give the end time shown to the client, so
 * the two must go on sharing it.
 */
const funcId = FuncId.WORLD_BOSS,
  during = every(7),
  keptOf = keepDuring('worldBoss', during, () => ({ best: 0 }))
/** More than anybody does in a fight: its levels fall, it never does. */
const HEALTH = 20_000_000

/**
 * A group may have several rows, and each adds its prize; a group without rows gives an empty
 * list.
 */
const prizeOf = (group: number) => tables.WORLD_BOOS_PRIZE.flatMap(row => (row.group === group ? [row.rwd] : []))

function fight(player: Player) {
  // The try is only checked here. It is taken in the callback, together with the reward.
  if (!hasTry(player, funcId)) return
  const [{ id, name, skin, fightId }] = tables.WORLD_BOOS_BASE,
    foe = boss(fightId, name, HEALTH)
  foe.heros[0].hero.skin = skin
  startFight(player, { funcId, combat: id, isFinal: true, foe, rounds: BOSS_ROUNDS }, (player, { play }) => {
    // Levels are counted by their thresholds, whatever their order in the table: with 100, 500 and
    // 900, a damage of 600 fells two, so the level is 2. Too little damage for any gives level 0.
    const hurt = damageIn(play),
      felled = tables.WORLD_BOOS_LEVEL.filter(level => level.hurt <= hurt),
      level = felled.length,
      kept = keptOf(player.role)
    // The try is booked at the time the fight began, not at the time its result is worked out.
    takeTry(player, funcId, play.startTime)
    kept.best = Math.max(kept.best, level)
    // Every level felled in this fight pays its group again, whether or not the best has risen.
    const reward = rewardOf(player, felled.flatMap(({ prizeGroup }) => prizeOf(prizeGroup)).join('#'))
    return [WorldBossMsg.FIGHT_OVER_REC, { funcId, win: level > 0, level, reward }]
  })
}

/** A boss of many levels: each player fells as many as he can in a fight. */
export const worldBoss: Feature = {
  shows: {
    [WorldBossMsg.DATA_REC]: ({ role }) => ({ data: { endTime: during(role)!.renews!, playTimes: playTimesOf(role, funcId) } }),
    [WorldBossMsg.FB_REC]: ({ role }) => ({ data: { best: keptOf(role).best } }),
  },
  answers: { [WorldBossMsg.FIGHT_REQ]: fight },
}
