/*
 * Opens the screens of the dungeon in a prepared state, one function to a screen, with progress
 * set by command where the screen depends on it.
 */
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg, MingGeFBMsg } from '../../protocol'
import { Managers } from '../Managers'
import { DestinyBZMan } from './DestinyBZMan'
import { DestinyFB1Man } from './DestinyFB1Man'
import { DestinyRankMan } from './DestinyRankMan'
import { DestinyVictoryMan } from './DestinyVictoryMan'

const clear = (missions: number) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'floors', params: ['5000', `${missions}`] })

export function DestinyFB() {
  clear(13)
  // The delay lets the new progress arrive first, as the map chooses its chapter when it opens.
  setTimeout(() => Managers.mingGeFBMan.openUI(), 300)
}
export const DestinyFB1 = () => DestinyFB1Man.getIns().showMission(1)
/**
 * With an empty handler, sending the line-up begins no fight.
 */
export const DestinyBZ = () => DestinyBZMan.getIns().showMission(4, () => {})
export const DestinyRank = () => DestinyRankMan.getIns().openUI()
/**
 * Just the second star falls here: the first was met before, and the third is not met.
 */
export const DestinyVictory = () =>
  DestinyVictoryMan.getIns().show(
    {
      funcId: 5000,
      win: true,
      mop: false,
      met: [true, true, false],
      reward: {
        items: [
          { type: 3, tid: 100036, num: 25 },
          { type: 3, tid: 100037, num: 2 },
        ],
      },
    },
    { story: { funcId: 5000, combat: 4 } } as never,
    [true],
    () => {},
  )
/** A mission that is being fought. */
export function DestinyFight() {
  // With 13 missions cleared, the 14th is the next one and can be fought.
  clear(13)
  Managers.mingGeFBMan.openUI()
  DestinyFB1Man.getIns().showMission(14)
  LogicModule.sendMsg(MingGeFBMsg.BATTLE_REQ, { combatNum: 14 })
}
