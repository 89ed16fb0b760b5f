/*
 * Shows one mission with its conditions and reward, and offers either a fight or a sweep.
 * showMission stores the id before it opens the popup, since draw and both buttons read
 * missionIndex. The buttons hand that id to the shared Floors helper, which gets its counts,
 * tries, line-up panel and battle request from here.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { MingGeFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { UIRole } from '../common/UIRole'
import { Floors } from '../floors/Floors'
import { Managers } from '../Managers'
import { showChallenges } from './challenges'
import { DestinyBZMan } from './DestinyBZMan'
import { MingGeFBData } from './MingGeFBData'

/** So many stars end the fights on a mission. */
const ALL_STARS = 3

/** A mission of the destiny dungeon: what it asks for and brings, and the way into it. */
export class DestinyFB1Man extends PopupMan<'DestinyFB1'> {
  static readonly getIns = single(() => new DestinyFB1Man('DestinyFB1'))
  /** The mission that shows, or was the last to show. */
  missionIndex = 0
  private readonly missions = new Floors({
    // A mission counts as passed from its first star on, because filter takes a number above zero
    // as true.
    passed: () => (TplMan.getTplInfo(TplName.MING_GE_FB_MISSION) ?? []).filter(MingGeFBData.starsOf).length,
    count: () => TplMan.getTplInfo(TplName.MING_GE_FB_MISSION)?.length ?? 0,
    tries: MingGeFBData.tries,
    fightTries: MingGeFBData.tries,
    soldOut: '本日购买次数已达上限',
    lineUp: (id, go) => DestinyBZMan.getIns().showMission(id, go),
    // The popup stays open when sendAlone returns a false value, so the mission remains in view.
    request: combatNum => {
      if (this.sendAlone(MingGeFBMsg.BATTLE_REQ, { combatNum })) this.closeUI()
    },
  })

  showMission(missionId: number): void {
    this.missionIndex = missionId
    this.openUI()
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.MING_GE_FB)
  }

  protected override taps(): Taps<'DestinyFB1'> {
    return { btnFight: () => this.missions.fight(this.missionIndex), btnSweep: () => this.missions.sweep(this.missionIndex) }
  }

  override draw() {
    const { _ui: ui } = this,
      row = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, this.missionIndex)
    // An id without a row closes the popup, as everything below reads the row.
    if (!row) return this.closeUI()
    const stars = MingGeFBData.starsOf(row),
      { model = 0, star = 0 } = TplMan.getTplInfo(TplName.HERO, row.heroId) ?? {}
    ui.labNum.text = `第${row.mission}关`
    ui.labRecCP.text = row.recCP
    showChallenges(ui, row.id)
    UIRole.addUIRole(model, ui.boxModel, star).scale(0.6)
    ui.prizeTip.text = stars ? '通关奖励' : '首通奖励'
    ui.listRwd.array = ItemUtil.splitStr2Arr(stars ? row.rwd : row.firstRwd).map(item => ({ item, first: !stars }))
    // With one or two stars the ordinary reward already shows, but the fight is still on offer; at
    // three the sweep takes its place.
    ui.btnFight.visible = stars < ALL_STARS
    ui.btnSweep.visible = stars >= ALL_STARS
  }
}
