import type { FightResult, StageClear } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { pay } from '../bag/bag'
import { wonBy } from '../battle/fight'
import { type Message, rewardOf, startFight } from '../battle/fights'
import { replayOf } from '../battle/replays'
import { monsters, sideOf } from '../battle/sides'
import { type Person, summaryOf, winners } from '../people'
import type { Player } from '../Player'

/** Boss stages in volumes, each opened when the one before is done. */
export interface Volumes {
  funcId: number
  stagesOf: (volume: number) => BossStage[]
  /** What opens the volume after this one; empty after the last. */
  priceOf: (volume: number) => string
}
interface BossStage {
  id: number
  fightId: number
  power: number
}

/** Where a role is: the volume, and how many of its stages are cleared. */
export interface Place {
  levelGroup: number
  level: number
}

/** So many others at most are known to have cleared a stage. */
const CLEARS = 3

/** The volume is done, and there is another one. */
export const isDone = ({ stagesOf, priceOf }: Volumes, { levelGroup, level }: Place) =>
  level >= stagesOf(levelGroup).length && !!priceOf(levelGroup)

/** The boss leads his side, and names it. */
const foeOf = ({ fightId }: BossStage) => {
  const foe = monsters(fightId, { name: '' })
  return { ...foe, name: rowOf('HERO', foe.heros[0].hero.tid)!.name }
}

/**
 * Sends the player into the fight for his next stage.
 * @param boost per cent on his heroes' attributes
 * @param prizeOf hears of a victory, and answers what it pays
 */
export function fightStage(
  player: Player,
  volumes: Volumes,
  place: Place,
  boost: number,
  prizeOf: () => string,
  answer: (result: FightResult) => Message,
): void {
  const { funcId, stagesOf } = volumes,
    stage = stagesOf(place.levelGroup)[place.level]
  if (!stage) return
  const own = { ...sideOf(player.role, funcId), boost }
  startFight(player, { funcId, combat: stage.id, own, foe: foeOf(stage) }, (player, { won }) => {
    const prize = won ? prizeOf() : ''
    if (won) place.level++
    return answer({ funcId, win: won, reward: rewardOf(player, prize) })
  })
}

/** Opens the next volume for its price. */
export function openVolume(player: Player, volumes: Volumes, place: Place): boolean {
  if (!isDone(volumes, place) || !pay(player, volumes.priceOf(place.levelGroup))) return false
  Object.assign(place, { levelGroup: place.levelGroup + 1, level: 0 })
  return true
}

/** For testers: the volume is done. */
export function clearVolume({ stagesOf }: Volumes, place: Place): void {
  place.level = stagesOf(place.levelGroup).length
}

/** How others have cleared the stage that the player is at, the weakest of them first. */
export function clearsOf(player: Player, { funcId, stagesOf }: Volumes, { levelGroup, level }: Place): StageClear[] {
  const stages = stagesOf(levelGroup),
    stage = stages[Math.min(level, stages.length - 1)],
    opensAt = rowOf('FUNC_OPEN', funcId)?.level ?? 0,
    fightOf = (who: Person) => () => wonBy(sideOf(who, funcId), foeOf(stage), { funcId, combat: stage.id })
  return winners(player, stage.power, who => who.level >= opensAt)
    .slice(0, CLEARS)
    .map((who, index) => ({
      owner: summaryOf(who),
      power: who.power!,
      replayIdHex: replayOf(`${funcId} ${stage.id} ${who._idHex}`, fightOf(who)),
      index,
    }))
}
