import type { HeroData } from '../../frame/data/HeroData'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Bodies, LineUp } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { heroAttr } from '../hero/heroAttr'

/** A hero to choose from. */
export interface HeroEntry {
  heroData: HeroData
  /** Whether it stands in the line-up that is being made. */
  select?: boolean
}

/** As many heroes fight at once. */
export const MOST_HEROES = 5
/** The rows of a column in the order in which they fill: the middle, then above, then below. */
const rows = [2, 1, 3]

/** The player's line-ups, one a function. A function without one fights with that of the story. */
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

  /** A copy to be changed, with those of its heroes that there still are. */
  clonePosData(funcId: FuncId, entries: readonly HeroEntry[]): LineUp {
    const { tid, grids, artifactTid } = fightingFor(funcId)
    return {
      funcId,
      tid,
      grids: grids.filter(({ _idHex }) => PositionStore.getHeroData(_idHex, entries)).map(grid => ({ ...grid })),
      artifactTid,
    }
  },

  /** Whether such a copy differs from what is kept. In which order its heroes came doesn't matter. */
  checkChange: (posData: LineUp): boolean => lookOf(posData) !== lookOf(fightingFor(posData.funcId as FuncId)),

  getHeroData: (idHex: string, entries: readonly HeroEntry[]): HeroData | undefined =>
    entries.find(({ heroData }) => heroData.idHex === idHex)?.heroData,

  /**
   * Where a hero goes by itself, 0 if there is no room.
   * @param priority the columns in the order in which they suit it: "2#1#3"
   */
  getPriorityPos(priority: string, taken: Record<number, boolean>, openCells: string): number {
    const cells = priority.split('#').flatMap(column => rows.map(row => (Number(column) - 1) * 3 + row))
    return cells.find(cell => openCells.includes(`${cell}`) && !taken[cell]) ?? 0
  },

  /** The strongest heroes, each where it goes by itself. */
  getOnekeyHero(tid: number, entries: readonly HeroEntry[]): LineUp['grids'] {
    const grids: LineUp['grids'] = [],
      taken: Record<number, boolean> = {},
      lines = new Set<number>(),
      openCells = TplMan.getTplInfo(TplName.FORMATION, tid)?.pos ?? '',
      strongest = entries.map(({ heroData }) => ({ heroData, cp: heroAttr.getCP(heroData) })).sort((a, b) => b.cp - a.cp)
    for (const { heroData } of strongest) {
      const { protoId, priority } = heroData.baseTpl,
        pos = grids.length < MOST_HEROES && !lines.has(protoId) && PositionStore.getPriorityPos(priority, taken, openCells)
      if (!pos) continue
      grids.push({ _idHex: heroData.idHex!, pos })
      taken[pos] = true
      lines.add(protoId)
    }
    return grids
  },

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

const fightingFor = (funcId: FuncId): LineUp =>
  PositionStore.getPosData(funcId) ?? PositionStore.getPosData(FuncId.ADVENTURE_BOSS) ?? { funcId, tid: 1, grids: [] }

/** Formation, artifact, and who stands where. */
const lookOf = ({ tid, grids, artifactTid = 0 }: LineUp) =>
  [tid, Math.max(0, artifactTid), ...grids.map(({ _idHex, pos }) => `${pos} ${_idHex}`).sort()].join()
