/*
 * Asks for the championship's places each time the popup opens, keeps the answer and queues a
 * redraw, which fills the list and the player's own row. A change of period while the popup is
 * open runs the same request again.
 */
import { GameCmd } from '../../frame/GameCmd'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { RankMsg, type RankReply } from '../../protocol'
import { askPlaces, showOwnPlace } from '../rank/places'
import { ChampionStore } from './ChampionStore'

/** Who stands where in the championship. */
export class ChampionRankMan extends PopupMan<'ChampionRank'> {
  static readonly getIns = single(() => new ChampionRankMan('ChampionRank'))
  /**
   * The last answer stays while a new one is under way, so the earlier places show until then.
   */
  private ranking?: RankReply

  protected override hears(): Hears {
    // the final changes places, and thumbs go to whoever was told last
    return { [GameCmd.CHAMPION_PERIOD_CHANGE]: () => this.isOpen && this.afterOpen() }
  }

  protected override taps(): Taps<'ChampionRank'> {
    return {}
  }

  protected override afterOpen() {
    askPlaces(RankMsg.CHAMPION_RANK_REQ, reply => {
      this.ranking = reply
      Screens.drawLater(this)
    })
  }

  override draw() {
    const { rankList, noAnythingBox, myIndexBox, myPlayerHeadBox, myPlayerName, myZhanliLab, myPoints, myAdmiredTimes } = this._ui,
      { list, myRank } = this.ranking ?? {}
    rankList.array = list ?? []
    // Only an answer with an empty list shows the box; before the first answer `list` is
    // undefined, and neither rows nor box appear.
    noAnythingBox.visible = list?.length === 0
    showOwnPlace(myIndexBox, myPlayerHeadBox, [myPlayerName, myZhanliLab, myPoints, myAdmiredTimes], myRank, ChampionStore.own)
  }
}
