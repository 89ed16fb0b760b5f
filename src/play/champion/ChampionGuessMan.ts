/*
 * Lists the guesses held in ChampionStore and shows a separate box when there are none; it reads
 * them anew at each drawing and handles no taps of its own.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ChampionStore } from './ChampionStore'

/** The player's guesses on the championship. */
export class ChampionGuessMan extends PopupMan<'ChampionGuess'> {
  static readonly getIns = single(() => new ChampionGuessMan('ChampionGuess'))

  protected override taps(): Taps<'ChampionGuess'> {
    return {}
  }

  override draw() {
    const { guesses } = ChampionStore
    this._ui.recordList.array = guesses
    this._ui.noAnythingBox.visible = !guesses.length
  }
}
