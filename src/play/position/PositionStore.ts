import type { HeroData } from '../../frame/data/HeroData'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import type { Bodies, LineUp } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'

/** The player's line-ups, one a function. */
export const PositionStore = {
  posDataArr: [] as LineUp[],

  posDataRec({ data }: Bodies['4.12']): void {
    PositionStore.posDataArr = data
    for (const { funcId } of data) LogicModule.sendCmd(GameCmd.POSITION_CHANGE, { funcId })
  },

  posSetRec({ data }: Bodies['4.14']): void {
    const { posDataArr } = PositionStore
    PositionStore.posDataArr = [...posDataArr.filter(({ funcId }) => funcId !== data.funcId), data]
    LogicModule.sendCmd(GameCmd.POSITION_CHANGE, { funcId: data.funcId })
  },

  getPosData: (id: FuncId): LineUp | undefined => PositionStore.posDataArr.find(({ funcId }) => funcId === id),

  getHeroIdHexArr: (funcId: FuncId): string[] => PositionStore.getPosData(funcId)?.grids.map(({ _idHex }) => _idHex) ?? [],

  /** -1 for none. */
  getArtifactTid: (funcId: FuncId): number => PositionStore.getPosData(funcId)?.artifactTid || -1,

  checkHeroInPosition: (idHex: string, funcId: FuncId): boolean => PositionStore.getHeroIdHexArr(funcId).includes(idHex),

  getHeroDataArr(funcId: FuncId): HeroData[] {
    const { hero } = GameData.getIns().bag
    return PositionStore.getHeroIdHexArr(funcId).flatMap(idHex => hero.getItem(idHex) ?? [])
  },

  /** The heroes of the story, who count for most. */
  getAdvHeroDataArr: (): HeroData[] => PositionStore.getHeroDataArr(FuncId.ADVENTURE_BOSS),
}
