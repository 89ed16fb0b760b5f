import { StrUtil } from '../../../frame/util/StrUtil'
import type { ItemObj } from '../../../frame/util/ItemUtil'
import { BaseCell } from '../../common/BaseCell'

/** How often a prize lies in the round, and how often it was won. */
interface Prize {
  propData: ItemObj
  times: number
  get: number
}

/** A prize of the round in words. */
export class ActSecretBoxTipsCell extends BaseCell<Prize> {
  protected override fill({ propData: { baseTpl, num }, times, get }: Prize): void {
    this.set('nameLab', { text: `${baseTpl.name}×${StrUtil.num2Str(num)}` })
    this.set('timesLab', { text: `${get}/${times}` })
  }
}
