/*
 * Sets the income of the player's first level beside that of one stronghold from each of five
 * domains. draw reads it all from the tables and sends no request. A countdown runs beside it,
 * started by afterOpen.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { TplName } from '../../../protocol/tables'
import { Screens } from '../../../frame/Screens'
import { DomainPopMan } from './DomainPopMan'
import { showIncome } from './income'

const TIME = 10_000_000
/** Between two rows. */
const GAP = 5

/** What the domains earn a minute on their first level. */
export class HappySpace6Man extends DomainPopMan<'HappySpace6'> {
  static readonly getIns = single(() => new HappySpace6Man('HappySpace6'))

  protected override taps(): Taps<'HappySpace6'> {
    // nothing can be claimed here yet
    return { btnGetRwd: () => {}, btnGetRwd2: () => {} }
  }

  protected override afterOpen() {
    this.count()
  }

  override draw() {
    const { rwd1, rwd2, rwd3, listRwd, list } = this._ui,
      { sources } = TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, 1)!,
      domains = [1, 2, 3, 4, 5].flatMap(gameId => {
        // A stronghold of land level 1 is preferred, else the first row stands in. A domain
        // without rows gives an empty array, which flatMap drops, so the list has no gap.
        const rows = TplMan.getTplInfo(TplName.DONGTAIFUDI_BASE, null, { gameId }) ?? []
        return rows.find(({ landLevel }) => landLevel === 1) ?? rows[0] ?? []
      })
    showIncome([rwd1, rwd2, rwd3], sources)
    listRwd.array = ItemUtil.splitStr2Arr(sources)
    // The list is made as high as its rows: five of them take 4 × 5 = 20 for the gaps and five
    // times the height of the template.
    list.height = GAP * (domains.length - 1) + domains.length * list.template!.props.height!
    list.array = domains.map(config => ({ config }))
  }

  private count() {
    // When the time is up, the countdown starts again with a new end, and the popup is drawn
    // again.
    CdTimer.showLeft(this._ui.recCP, TimeUtil.getTimeStamp() + TIME, () => {
      this.count()
      Screens.drawLater(this)
    })
  }
}
