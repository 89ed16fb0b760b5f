/*
 * Draws the player's line-up and the enemy's side by side and starts the fight. Each draw goes
 * through CellPopupMan, which passes the current cell to fill; fillOwn combines the run's heroes
 * with the saved positions, and fillEnemy reads the guard's tables. The draw also records in
 * `standing` who can fight, and begin relies on that. The popup sends only the action and closes,
 * leaving the fight itself to others.
 */
import type { Taps } from '../../../frame/PopupMan'
import { HeroData } from '../../../frame/data/HeroData'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { ItemType, type PalaceCell } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { GridFactory } from '../../common/grid/GridFactory'
import { PlayerHead } from '../../friend/PlayerHead'
import { HeroTJDetailMan } from '../../hero/HeroTJDetailMan'
import { HeroUtil } from '../../hero/HeroUtil'
import { Managers } from '../../Managers'
import { PositionStore } from '../../position/PositionStore'
import { type GuestEntry, isFallen } from '../../trial/GuestPositionMan'
import { CellPopupMan } from './CellPopupMan'
import { PalaceBagMan } from './PalaceBagMan'
import { PalaceHeroMan } from './PalaceHeroMan'
import { PalacePositionMan } from './PalacePositionMan'
import { countTalismans } from './talismans'

/**
 * Positions of a line-up. The numbers are also the endings of the box names on both sides.
 */
const cells = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const
/** Per cent that a stone adds to the attack in the next fight. */
const RAGE = 30
const HARD = 2

/** Both line-ups before the fight against a guard or a boss, with what earlier fights have left of them. */
export class PalaceBossMan extends CellPopupMan<'PalaceBoss'> {
  static readonly getIns = single(() => new PalaceBossMan('PalaceBoss'))
  /** Who of the player's line-up can fight. */
  private standing: GuestEntry[] = []

  protected override taps(): Taps<'PalaceBoss'> {
    return {
      selfIcon: () => PalaceHeroMan.getIns().openUI(),
      // Without a guard the tap does nothing.
      oterIcon: () => this.guard && HeroTJDetailMan.getIns().showHero(this.guard.heroId),
      buzhengBtn: () => PalacePositionMan.getIns().show(FuncId.MAZE),
      kaizhanBtn: () => this.begin(),
    }
  }

  protected override initUI() {
    this._ui.listBuff.clickHandler = () => PalaceBagMan.getIns().openUI()
  }

  protected override fill(cell: PalaceCell) {
    this.fillOwn()
    this.fillEnemy(cell)
  }

  private get guard() {
    // Looked up anew at each use, so it follows the cell. A cell without a guard asks for id 0.
    return TplMan.getTplInfo(TplName.PALACE_GUARD_CONF, this.cell?.guard ?? 0)
  }

  private fillOwn() {
    const { _ui: ui } = this,
      { run } = Managers.palaceMan,
      heroes = Managers.palaceMan.heroes('stone'),
      { grids, artifactTid } = PositionStore.clonePosData(FuncId.MAZE, heroes),
      at = (pos: number) => heroes.find(({ heroData }) => grids.some(grid => grid.pos === pos && grid._idHex === heroData.idHex)),
      talismans = countTalismans(),
      bonus = talismans.reduce((sum, { row, num }) => sum + row.cp * num, run?.rage ? RAGE : 0)
    for (const pos of cells) ui[`imgBoxSelf${pos}`].dataSource = at(pos)
    // The fallen keep their boxes above but count neither for the power nor for the start of the
    // fight.
    this.standing = cells.flatMap(pos => at(pos) ?? []).filter(hero => !isFallen(hero))
    PlayerHead.addMyPlayerHead(ui.imgHead).mouseEnabled = false
    ui.selfName.text = this.data.master.name
    // The sum leaves out the bonus, which the next line shows as a text of its own.
    ui.selfZhanli.text = StrUtil.num2Str(this.standing.reduce((sum, { heroData }) => sum + HeroUtil.getCP(heroData, null, artifactTid), 0))
    ui.selfZhanliTiShen.apply({ text: `战力值+${bonus}%`, visible: bonus > 0 })
    ui.listBuff.array = talismans
  }

  private fillEnemy({ type, power = 0, foes }: PalaceCell) {
    const { _ui: ui, guard } = this,
      { difficulty = 1 } = Managers.palaceMan.run ?? {}
    // Leaves the enemy's side as it was drawn before.
    if (!guard) return
    // The guard's head takes its level from his own entry in the line-up, or 0 if he isn't in it.
    const { heros = '' } = TplMan.getTplInfo(TplName.SIDE_INSTANCE, guard.fightId) ?? {},
      enemies = HeroUtil.getHeroListByStr(heros),
      leader = { type: ItemType.HERO, tid: guard.heroId, level: enemies.find(({ tid }) => tid === guard.heroId)?.level ?? 0 }
    for (const cell of cells) {
      const enemy = enemies.find(({ pos }) => pos === cell)
      // What is left of an enemy is kept by his tid. Before any fight there is no `foes`, and
      // hpExtend stays undefined.
      ui[`imgBox${cell}`].dataSource = enemy && { heroData: new HeroData(enemy), hire: 0, cp: 0, hpExtend: foes?.[enemy.tid] }
    }
    GridFactory.addItemGrid(leader, ui.imgOhterHead).mouseEnabled = false
    ui.tileName.text = TplMan.getTplInfo(TplName.PALACE_CELL_TYPE, type)?.name ?? ''
    ui.oterName.text = TplMan.getTplInfo(TplName.HERO, guard.heroId)?.name ?? ''
    ui.oterZhanli.text = StrUtil.num2Str(power)
    ui.otherZhanliTiShen.visible = difficulty === HARD
    // The table holds the amounts for difficulty 1: 3 pieces become 6 on difficulty 2. The items
    // are copied, so the parsed ones keep their numbers.
    ui.listRwd.array = ItemUtil.splitStr2Arr(guard.rwd).map(item => ({ ...item, num: item.num * difficulty }))
  }

  private begin() {
    // Uses the list of the last draw, so a new line-up counts once the popup has been drawn again.
    if (!this.standing.length) return Managers.noticeMan.showNotice('至少需要上阵一个英雄')
    this.act()
    this.closeUI()
  }
}
