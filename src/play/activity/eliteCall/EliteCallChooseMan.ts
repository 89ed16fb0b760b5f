/*
 * Lets the player pick one of the candidates of the elite call. Opening starts from the hero who
 * holds now, and a click in the list moves the mark and redraws. The server hears of the pick when
 * btnSure is pressed; btnCancel drops it.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { EliteCallMsg } from '../../../protocol'
import { Managers } from '../../Managers'
import { EventPopMan } from '../EventPopMan'

/** Chooses the hero whom calls bring more often. */
export class EliteCallChooseMan extends EventPopMan<'EliteCallChoose'> {
  static readonly getIns = single(() => new EliteCallChooseMan('EliteCallChoose'))
  /**
   * Belongs to the popup alone and is set anew at each opening, so a cancelled pick doesn't
   * linger.
   */
  private chosen = 0

  protected override get event() {
    return Managers.eliteCallMan
  }

  protected override fill() {
    this._ui.heroList.array = this.event.candidates.map(({ heroId }) => ({ heroId, selected: heroId === this.chosen }))
  }

  protected override initUI() {
    this._ui.heroList.clickHandler = ({ heroId }) => {
      this.chosen = heroId
      this.draw()
    }
  }

  protected override afterOpen() {
    this.chosen = this.event.getPickHeroData().heroId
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
