import { BaseMan, type Taps } from '../../frame/BaseMan'
import { ListEffectType } from '../../frame/def/ListEffectType'
import { SoundMan } from '../../frame/SoundMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'

/** What a fortune has brought, and the way to the next. */
export class TempleRwdMan extends BaseMan<'TempleRwd'> {
  static readonly getIns = single(() => new TempleRwdMan('TempleRwd'))
  private type = 0

  /** @param items as an item string, the prize first */
  show(type: number, items: string): void {
    this.type = type
    this.openUI()
    const { listRwd, btnAgain } = this._ui
    // whoever taps on wants to see these first
    holdChanged({}, btnAgain)
    listRwd.showEffect(this, () => {}, 15, 3, 5, ListEffectType.SCALE)
    listRwd.array = ItemUtil.splitStr2Arr(items)
    SoundMan.playSound('se_gift.wav')
  }

  protected override initUI() {
    this.setLayer(1, 1, 2, 1)
  }

  protected override taps(): Taps<'TempleRwd'> {
    return {
      btnSure: () => this.closeUI(),
      btnAgain: () => {
        this.closeUI()
        Managers.templeMan.call(this.type)
      },
    }
  }
}
