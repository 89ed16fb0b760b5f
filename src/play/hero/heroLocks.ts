import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import type { HeroLock } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'

type Reason = [lock: keyof HeroLock, notice: string]
/** He may become another one. */
const changing: Reason[] = [
  ['heroReplace', '该英雄被知命观置换锁定'],
  ['limitChange', '该英雄被限时置换活动锁定'],
]
const reasons: Reason[] = [['manual', '该英雄已被手动锁定'], ...changing, ['fetter', '该英雄已经是副将了']]
const mainLineUps: [FuncId, name: string][] = [
  [FuncId.ADVENTURE_BOSS, '剧情'],
  [FuncId.ARENA_DEFENSE, '演武场防守'],
  [FuncId.CHAMPION, '三界争霸防守'],
  [FuncId.SKYBATTLE, '天梯赛防守'],
]

/** From so many stars on it takes others of the same kind to rise. */
const RISEN = 6

/** Whether a hero must not be given away. With `notice` the player is told the first reason. */
export const heroLocks = {
  checkLock: (hero: HeroData, notice = false): boolean =>
    heroLocks.checkLockStatus(hero, notice) || heroLocks.checkMainPosition(hero, notice),

  checkLockStatus: ({ lock }: HeroData, notice = false): boolean => refuse(reasonOf(reasons, lock), notice),

  /** It may become another one soon: whatever it gained until then would be lost. */
  checkReplace: ({ lock }: HeroData, notice = false): boolean => refuse(reasonOf(changing, lock), notice),

  /** It stands in a line-up that fights while the player is away, or in that of the story. */
  checkMainPosition({ idHex = '' }: HeroData, notice = false): boolean {
    const lineUp = mainLineUps.find(([funcId]) => PositionStore.checkHeroInPosition(idHex, funcId))
    return refuse(lineUp && `该英雄在${lineUp[1]}阵容中已上阵`, notice)
  },

  /**
   * It fights somewhere, or another one of its kind has risen far and needs it to rise further. The player may give it away, but nobody
   * does so for him.
   */
  isNeeded: (hero: HeroData): boolean =>
    PositionStore.posDataArr.some(({ grids }) => grids.some(({ _idHex }) => _idHex === hero.idHex)) ||
    GameData.getIns().bag.hero.list.some(
      other => other !== hero && other.baseTpl.protoId === hero.baseTpl.protoId && other.baseTpl.star >= RISEN,
    ),
}

const reasonOf = (reasons: Reason[], lock?: HeroLock) => reasons.find(([name]) => lock?.[name])?.[1]

function refuse(reason: string | undefined, notice: boolean): boolean {
  if (reason && notice) Managers.noticeMan.showNotice(reason)
  return !!reason
}
