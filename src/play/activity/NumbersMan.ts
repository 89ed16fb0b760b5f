import type { List, Sprite } from '../../engine'
import { DataMan } from '../../frame/DataMan'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { Managers } from '../Managers'

/** The player's numbers in a draw. */
class NumbersMan<S extends 'ActLuckyBagNum' | 'LuckFishNum'> extends PopupMan<S> {
  constructor(
    uiClass: S,
    private readonly event: 'actLuckyBagMan' | 'koiFishMan',
  ) {
    super(uiClass)
  }

  override draw() {
    const { actOpen, numbers } = Managers[this.event],
      { numList, noAnythingBox } = this._ui as unknown as { numList: List<unknown>; noAnythingBox: Sprite }
    if (!actOpen) return this.closeUI()
    Managers[this.event].look()
    numList.array = numbers
    noAnythingBox.visible = !numbers.length
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  /** What was new has been seen. */
  protected override afterClose() {
    DataMan.dataChanged()
  }
}

export class ActLuckyBagNumMan extends NumbersMan<'ActLuckyBagNum'> {
  static readonly getIns = single(() => new ActLuckyBagNumMan('ActLuckyBagNum', 'actLuckyBagMan'))
}
export class LuckFishNumMan extends NumbersMan<'LuckFishNum'> {
  static readonly getIns = single(() => new LuckFishNumMan('LuckFishNum', 'koiFishMan'))
}
