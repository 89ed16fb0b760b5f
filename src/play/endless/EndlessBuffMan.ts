/*
 * Draws the choice that waits in a run: the stage, the line-up with the health it has left, and
 * the blessings on offer. It keeps no state, as each drawing reads EndlessData afresh, while
 * EndlessMan opens and closes it and passes it the seconds left.
 */
import { BaseMan } from '../../frame/BaseMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { PositionStore } from '../position/PositionStore'
import { EndlessData } from './EndlessData'

/** Offers blessings for the next stage. Only a choice leads on; the endless screen counts down to one that nobody makes. */
export class EndlessBuffMan extends BaseMan<'EndlessBuff'> {
  static readonly getIns = single(() => new EndlessBuffMan('EndlessBuff'))
  protected override taps = () => ({})

  showTime(seconds: number): void {
    // EndlessMan counts down even while the choice is hidden, so the label is touched only when
    // this is open.
    if (this.isOpen) this._ui.cdTimeLab.text = seconds
  }

  override draw() {
    const { targetLevel, labForm, imgForm, listHero, listBuff } = this._ui,
      { run } = EndlessData
    // Options vanish once a fight starts or the run ends; a later drawing then closes the screen.
    if (!run?.options) return this.closeUI()
    // Without a hired hero the empty array is flattened away and leaves no gap.
    const heroes = [...this.data.bag.hero.list, EndlessData.getHireHero() ?? []].flat().map(heroData => ({ heroData })),
      { tid, grids } = PositionStore.clonePosData(FuncId.ENDLESS, heroes),
      formation = TplMan.getTplInfo(TplName.FORMATION, tid)!
    targetLevel.innerHTML = `第${run.stage}关`
    labForm.text = formation.name
    imgForm.skin = ResMan.getUrl(ResType.IMAGE_ICON, `form${formation.icon}`)
    listHero.array = grids.map(({ _idHex }) => ({ heroData: PositionStore.getHeroData(_idHex, heroes)!, hpRate: run.hp[_idHex] }))
    listBuff.array = run.options.map(buff => ({ buff, stage: run.stage }))
  }

  protected override initUI() {
    this.setLayer(1, 1, 2, 1)
    this._ui.listHero.clickHandler = ({ heroData }) => HeroObserveMan.getIns().show(heroData)
  }
}
