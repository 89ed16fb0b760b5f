import type { Label, Sprite } from '../../engine'
import { PopupMan, type ScreenName, type Taps, type ViewOf } from '../../frame/PopupMan'
import type { GuildRankEntry, PlayerSummary, RankEntry, RankReply } from '../../protocol'
import type { rankPage } from '../../ui/rank/pieces'
import { PlayerHead } from '../friend/PlayerHead'
import type { RankIndexCell } from './RankIndexCell'

type Page = ViewOf<ReturnType<typeof rankPage>>
/** Some have no podium, and the own row of a guild has no head. */
export type RankFields = Pick<Page, 'rankList' | 'noAnythingBox'> &
  Partial<Pick<Page, 'rankTop'>> & { myIndexBox: RankIndexCell; myPlayerHeadBox?: Sprite; myPlayerName?: Label }

/** Where a guild without a head stands on the podium. */
const nobody = (name: string) => ({ profile: { name, avatarId: 0 } }) as PlayerSummary

/** The base of popups made with `rankPage()`: asks for the places, and shows podium, list and the player's own row. */
export abstract class RankPageMan<S extends ScreenName, E extends RankEntry | GuildRankEntry = RankEntry> extends PopupMan<S> {
  /** Counts the questions: an answer to an older one is out of date. */
  private asked = 0

  /** For subclasses: asks for what shall be shown. */
  protected abstract ask(done: (reply: RankReply<E>) => void): void
  /** For subclasses: shows what the board counts of the player. Without a place he may have no entry. */
  protected abstract showOwn(my: E | undefined): void

  /** Nothing but `btnClose`. */
  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  protected override afterOpen() {
    const question = ++this.asked
    this.fill({ list: [], myRank: -1 })
    this.fields.noAnythingBox.visible = false
    this.showPlaces(false)
    this.ask(reply => {
      if (question !== this.asked) return
      this.showPlaces(true)
      this.fill(reply)
    })
  }

  /** Until the answer has come, neither is a place free nor the player without one. */
  private showPlaces(visible: boolean) {
    const { rankTop, myIndexBox } = this.fields,
      [, ...places] = rankTop?.children ?? []
    for (const part of [...places, myIndexBox.parent!]) part.visible = visible
  }

  private fill({ list, myRank, my }: RankReply<E>) {
    const { rankTop, rankList, noAnythingBox, myIndexBox, myPlayerHeadBox, myPlayerName } = this.fields
    if (rankTop)
      rankTop.dataSource = list
        .slice(0, 3)
        .map(entry => ({ owner: 'owner' in entry ? entry.owner : (entry.president ?? nobody(entry.guildName)) }))
    rankList.array = list.map((entry, i) => ({ ...entry, index: i + 1 }))
    rankList.scrollTo(0)
    noAnythingBox.visible = !list.length
    myIndexBox.dataSource = myRank + 1
    if (myPlayerHeadBox) PlayerHead.addMyPlayerHead(myPlayerHeadBox)
    myPlayerName?.apply({ text: this.data.master.name })
    this.showOwn(my)
  }

  /** The parts of the page, for subclasses whose layout has other names for them. */
  protected get fields(): RankFields {
    return this._ui as unknown as RankFields
  }
}
