/*
 * Puts a made-up run of the maze into the client and opens its screens over it. Palace composes
 * the run from template tables and the player's own heroes, hands it to the message handlers as if
 * it had been received, and opens the map. The popup samples call it first, so each starts from a
 * fresh run; those that act on a cell get one from cellOf. PalaceStars needs no run and asks for
 * its lights by a request instead.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { GMMsg, type HeroRecord, type PalaceCell, PalaceCellType, PalaceMsg, type PalaceRun, MasterMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { PalaceAidMan } from './view/PalaceAidMan'
import { PalaceBagMan } from './view/PalaceBagMan'
import { PalaceBossMan } from './view/PalaceBossMan'
import { PalaceBuffChooseMan } from './view/PalaceBuffChooseMan'
import { PalaceChooseMan } from './view/PalaceChooseMan'
import { PalaceCureMan } from './view/PalaceCureMan'
import { PalaceHeroMan } from './view/PalaceHeroMan'
import { PalaceLifeMan } from './view/PalaceLifeMan'
import { PalaceShopMan } from './view/PalaceShopMan'
import { PalaceTongGMan } from './view/PalaceTongGMan'

/** Cells behind the team, and those that it can take next. */
const taken = [0, 1, 4, 7],
  passed = [2, 3, 5, 6],
  next = [9, 10]

/** Opens the maze in the middle of a run, without a word from the server. */
export function Palace() {
  const heroes = GameData.getIns().bag.hero.list,
    { style, cells } = TplMan.getTplInfo(TplName.PALACE_MAP_CONF, 5)!,
    guardOf = (type: number, x: number) => {
      // Spreads the guards of that type over the cells by their index. With an empty list, x % 0
      // is NaN, so the cell gets neither guard nor power.
      const guards = TplMan.getTplInfo(TplName.PALACE_GUARD_CONF, null, { level: 3, type }) ?? []
      return guards[x % guards.length]?.id
    }
  // Shares of health go round 0, 1/3, 2/3, 1, so that the popups meet lost, wounded and unhurt
  // heroes. A guard at cell 9 has the power 26000 + 130 * 9 = 27170.
  const data: PalaceRun = {
    difficulty: 2,
    level: 3,
    style,
    at: taken.at(-1)!,
    cells: cells.split('#').map((type, x) => ({
      x,
      type: Number(type),
      state: taken.includes(x) ? 2 : passed.includes(x) ? 3 : next.includes(x) ? 1 : 0,
      guard: guardOf(Number(type), x),
      power: guardOf(Number(type), x) && 26000 + 130 * x,
      heros: heroes.slice(0, 4).map(({ origin }) => origin as HeroRecord),
      goods: [1, 2, 3, 4].map(id => ({ id, sold: id === 2 })),
    })),
    hp: Object.fromEntries(heroes.map(({ idHex }, i) => [idHex, (i % 4) / 3])),
    heros: [],
    fuZhao: [7, 7, 12, 5, 2, 4],
    rage: true,
    over: false,
    endTime: GameData.getIns().serverTime + 2 * TimeUtil.ONEDAYMILLISECONDS,
  }
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  LogicModule.exeMsg(PalaceMsg.PALACE_DATA_REC, { data })
  Managers.palaceMan.openUI()
}

/** A cell of a type, as if the team could take it now. */
function cellOf(type: number): PalaceCell {
  Palace()
  const { run } = Managers.palaceMan
  // This changes the cell within the run, not a copy: CellPopupMan looks it up again by x at each
  // draw, and closes unless its state is 1.
  return Object.assign(run!.cells.find(cell => cell.type === type)!, { state: 1 })
}

export const PalaceBoss = () => PalaceBossMan.getIns().show(cellOf(PalaceCellType.BOSS))
export const PalaceAid = () => PalaceAidMan.getIns().show(cellOf(PalaceCellType.AID))
export const PalaceChoose = () => PalaceChooseMan.getIns().show(cellOf(PalaceCellType.ENTRANCE))
export const PalaceShop = () => PalaceShopMan.getIns().show(cellOf(PalaceCellType.SHOP))
export const PalaceCure = () => PalaceCureMan.getIns().show(3, cellOf(PalaceCellType.TEMPLE))
/**
 * Offers turn the cell into loot. Without them this popup would close at its first draw, as its
 * isLoot is true.
 */
export const PalaceBuffChoose = () => PalaceBuffChooseMan.getIns().show(Object.assign(cellOf(PalaceCellType.GUARD), { offers: [5, 7, 8] }))

/**
 * 26 lights fill two constellations and light 6 stars of the third.
 */
export function PalaceStars() {
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'stars', params: ['1', '26'] })
  Managers.palaceStarMan.openUI()
}

/**
 * Gives back a function, so that a run is made when the sample is called and not on import.
 */
function over(open: () => void) {
  return () => {
    Palace()
    open()
  }
}
export const PalaceBag = over(() => PalaceBagMan.getIns().openUI())
export const PalaceHero = over(() => PalaceHeroMan.getIns().openUI())
export const PalaceLife = over(() => PalaceLifeMan.getIns().openUI())
export const PalaceTongG = over(() => PalaceTongGMan.getIns().show())
