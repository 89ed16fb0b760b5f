import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { EliteCallMsg } from '../../../protocol'
import { Managers } from '../../Managers'

/** Chooses the hero whom calls bring more often. */
export class EliteCallChooseMan extends PopupMan<'EliteCallChoose'> {
  static readonly getIns = single(() => new EliteCallChooseMan('EliteCallChoose'))
  private chosen = 0

  override draw() {
    const { eliteCallMan } = Managers
    if (!eliteCallMan.actOpen) return this.closeUI()
    this._ui.heroList.array = eliteCallMan.candidates.map(({ heroId }) => ({ heroId, selected: heroId === this.chosen }))
  }

  protected override initUI() {
    this._ui.heroList.clickHandler = ({ heroId }) => {
      this.chosen = heroId
      this.draw()
    }
  }

  protected override afterOpen() {
    this.chosen = Managers.eliteCallMan.getPickHeroData().heroId
  }

  protected override taps(): Taps<'EliteCallChoose'> {
    return {
      btnCancel: () => this.closeUI(),
      btnSure: () => {
        this.sendMsg(EliteCallMsg.HERO_REQ, { heroId: this.chosen })
        this.closeUI()
      },
    }
  }
}
