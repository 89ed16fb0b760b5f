import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { ForgeData } from './ForgeData'

/** Asks whether to make all that can be made of a part. */
export class ForgeSynthesisMan extends PopupMan<'ForgeSynthesis'> {
  static readonly getIns = single(() => new ForgeSynthesisMan('ForgeSynthesis'))
  private type = 1

  openOneKey(type: number): void {
    const plan = ForgeData.getOneKeyData(type)
    this.type = type
    if (plan.list.length) this.ask(plan)
    else Managers.noticeMan.showNotice('暂时无法合成装备或金币不足')
  }

  private ask({ list, m0 }: ReturnType<typeof ForgeData.getOneKeyData>) {
    this.openUI()
    const { propList, moneyIcon, moneyNum } = this._ui
    propList.array = list
    GridFactory.addWealthGrid(WealthType.M0, moneyIcon)
    moneyNum.text = `${StrUtil.num2Str(m0)}以及材料合成以下装备`
  }

  protected override taps(): Taps<'ForgeSynthesis'> {
    return {
      btnCancel: () => this.closeUI(),
      btnSure: () => {
        Managers.forgeMan.forgeOneKey(this.type)
        this.closeUI()
      },
    }
  }
}
