/*
 * Draws a fixed number of places from a list that may be shorter. Each new list runs through
 * `refreshHead` for every place, so those beyond its end are reset too. The tap handlers are
 * attached once and look up the owner only when tapped.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import type { PlayerSummary } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { UIRole } from '../common/UIRole'
import { FriendDataMan } from '../friend/FriendDataMan'

const PLACES = 3

/** The podium of a ranking: the figures and names of its first three players. A tap on one opens his card. */
export class RankTopCell extends BaseCell<{ owner: PlayerSummary }[]> {
  override built(): void {
    for (let place = 0; place < PLACES; place++)
      this.part(`boxInfo${place}`)?.on('click', this, () => FriendDataMan.showNeighbour(this.dataSource[place].owner))
  }

  protected override fill(entries: { owner: PlayerSummary }[]): void {
    for (let place = 0; place < PLACES; place++) this.refreshHead(place, entries[place]?.owner)
  }

  private refreshHead(place: number, owner?: PlayerSummary) {
    // Stays undefined for a free place as well as for an avatar without a row; both remove the old
    // figure.
    const box = this.part(`model${place}`)!,
      avatar = owner && TplMan.getTplInfo(TplName.AVATAR, owner.profile.avatarId)
    if (avatar) UIRole.addAvatar(avatar, box, 0.5)
    else UIRole.removeUIRole(box)
    this.set(`name${place}`, { text: owner?.profile.name ?? '虚位以待' })
    this.set(`qMark${place}`, { visible: !owner })
    // Keeps taps off a free place, where the handler would read `owner` of a missing entry and
    // throw.
    this.set(`boxInfo${place}`, { mouseEnabled: !!owner })
  }
}
