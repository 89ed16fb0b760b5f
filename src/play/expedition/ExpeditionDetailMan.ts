/*
 * Opens a popup for one level, asks the server for its enemy and fills in his name, power and
 * heroes once the answer is in. The level set by show ties everything together: the reward row,
 * the request, the check on the answer and the fight. The battle button closes the popup and
 * passes on to the line-up, whose callback sends the battle request.
 */
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Bodies, ExpeditionMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { PlayerHead } from '../friend/PlayerHead'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { Managers } from '../Managers'
import { ExpeditionPositionMan } from './ExpeditionPositionMan'
import { ExpeditionVideoMan } from './ExpeditionVideoMan'

/** Who holds a level, and what beating him pays. */
export class ExpeditionDetailMan extends PopupMan<'ExpeditionDetail'> {
  static readonly getIns = single(() => new ExpeditionDetailMan('ExpeditionDetail'))
  private combat = 0
  /** Nothing until the server has told it. */
  private enemy?: Bodies['89.6']['sideB']

  show(level: number): void {
    this.combat = level
    // Cleared before opening, or the last level's enemy would stand here until the new answer
    // comes.
    this.enemy = undefined
    this.openUI()
  }

  battleReq(level: number): void {
    this.sendMsg(ExpeditionMsg.BATTLE_REQ, { combatNum: level })
  }

  override draw() {
    const { labTitle, boxHead, labName, labCP, listHero, listRwd, btnBattle } = this._ui,
      { combat: level, enemy } = this,
      { expeditionMan } = Managers
    labTitle.text = `第${level}关`
    listRwd.array = ItemUtil.splitStr2Arr(expeditionMan.rowOf(level)?.rwd)
    // With 3 levels passed, 1 to 3 can't be fought again, while 4 can.
    btnBattle.disabled = expeditionMan.getPassLevel() >= level
    labName.text = enemy?.ms.profile.name ?? ''
    labCP.text = enemy?.ms.power ?? ''
    boxHead.visible = !!enemy
    if (enemy) PlayerHead.addPlayerHead(enemy.ms, boxHead).mouseEnabled = false
    listHero.array = (enemy?.hs ?? []).map(hero => ({ heroData: new HeroData(hero), hpRate: expeditionMan.getHPRate(level, hero.tid) }))
  }

  protected override hears(): Hears {
    // A late answer for another level is dropped; one without a number counts as the level on
    // show.
    return { [ExpeditionMsg.ENEMY_REC]: ({ combatNum = this.combat, sideB }) => combatNum === this.combat && (this.enemy = sideB) }
  }

  protected override taps(): Taps<'ExpeditionDetail'> {
    return { btnBattle: () => this.prepare(), btnVideo: () => ExpeditionVideoMan.getIns().show(this.combat) }
  }

  protected override initUI() {
    this._ui.listHero.clickHandler = ({ heroData }) => HeroObserveMan.getIns().show(heroData, 'stranger')
  }

  protected override afterOpen() {
    this.sendMsg(ExpeditionMsg.ENEMY_REQ, { combatNum: this.combat })
  }

  /** The line-up comes first. */
  private prepare() {
    // Kept in a constant, so that the callback fights this level even if show has set another
    // since.
    const { combat: level } = this
    this.closeUI()
    ExpeditionPositionMan.getIns().show(FuncId.EXPEDITION, () => this.battleReq(level))
  }
}
