/*
 * Two popups that list the player's numbers in a draw, one for each event, with the same code
 * behind both. The name given to the constructor picks the manager that holds the numbers, and the
 * base calls `fill` only while that event is open. Closing the popup reports a change of data.
 */
import type { List, Sprite } from '../../engine'
import { DataMan } from '../../frame/DataMan'
import { single } from '../../frame/single'
import { Managers } from '../Managers'
import { EventPopMan } from './EventPopMan'

/** The player's numbers in a draw. */
class NumbersMan<S extends 'ActLuckyBagNum' | 'LuckFishNum'> extends EventPopMan<S> {
  constructor(
    uiClass: S,
    private readonly name: 'actLuckyBagMan' | 'koiFishMan',
  ) {
    super(uiClass)
  }

  /**
   * Looked up at each use, so the constructor only needs the name and not a manager that exists
   * already.
   */
  protected override get event() {
    return Managers[this.name]
  }

  protected override fill() {
    const { numbers } = this.event,
      { numList, noAnythingBox } = this._ui as unknown as { numList: List<unknown>; noAnythingBox: Sprite }
    this.event.look()
    numList.array = numbers
    // Shown in place of an empty list.
    noAnythingBox.visible = !numbers.length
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
