/*
 * Joins a two-tab ranking layout to the ranking logic of `RankPageMan`. On opening it turns to the
 * first tab, sets the rewards and the player's power, and then lets the base go on; `fields` hands
 * the base the parts of the layout.
 */
import type { Label } from '../../engine'
import type { ScreenName, ViewOf } from '../../frame/BaseMan'
import type { Tier } from '../../protocol/tables/tier'
import type { rankTiers } from '../../ui/rank/tiers'
import { type RankFields, RankPageMan } from '../rank/RankPageMan'

type Parts = ViewOf<ReturnType<typeof rankTiers>> & { myCP: Label }

/** The base of rankings made with `rankTiers()`: places on one tab, what they bring on the other. */
export abstract class RankTiersMan<S extends ScreenName> extends RankPageMan<S> {
  /** For subclasses: the rewards by place. */
  protected abstract readonly tiers: Tier[]

  protected override initUI() {
    this.parts.tabType.selectHandler = tab => this.showTab(tab)
  }

  protected override afterOpen() {
    const { tabType, listRwd, myCP } = this.parts
    tabType.turnTo(0)
    listRwd.array = this.tiers as never
    myCP.text = this.data.master.cp
    super.afterOpen()
  }

  protected override get fields(): RankFields {
    const { listRank, noAnythingBox, myRank, myHead, myName } = this.parts
    // Apart from `noAnythingBox` the base has other names for these parts than the layout, so a
    // renamed part must be changed here too.
    return { rankList: listRank, noAnythingBox, myIndexBox: myRank, myPlayerHeadBox: myHead, myPlayerName: myName } as never
  }

  private showTab(tab: number) {
    const { box0, box1 } = this.parts
    // Tab 0 shows `box0`, any other value `box1`, so the two never show together.
    box0.visible = !tab
    box1.visible = !!tab
  }

  private get parts() {
    return this._ui as unknown as Parts
  }
}
