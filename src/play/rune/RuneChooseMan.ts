/*
 * Lists the wearable runes for one slot of one hero and sends the one picked. `show` must set the
 * slot and the hero's id before opening, as `draw`, `runeOn` and the answer all rely on them. The
 * hero is kept by id and looked up in the bag at each draw.
 */
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { HeroMsg, ItemType } from '../../protocol'
import { HeroUtil } from '../hero/HeroUtil'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { RuneUtil } from './RuneUtil'

/** The rune whose ways the button for more of them tells. */
const FIRST = 1

/** Chooses a rune for a slot of a hero, the best first. */
export class RuneChooseMan extends PopupMan<'HeroRuneOn'> {
  static readonly getIns = single(() => new RuneChooseMan('HeroRuneOn'))
  private pos = 0
  private heroIdHex = ''

  show(pos: number, heroIdHex: string): void {
    Object.assign(this, { pos, heroIdHex })
    this.openUI()
  }

  runeOn(runeIdHex: string): void {
    const { heroIdHex, pos } = this
    this.sendMsg(HeroMsg.RUNE_ON_REQ, { heroIdHex, pos, runeIdHex })
    this.closeUI()
  }

  /** Its place is filled. */
  protected override hears(): Hears {
    // Both hero and slot must match, or an answer about another slot would close this choice.
    return { [HeroMsg.RUNE_ON_REC]: ({ heroIdHex, pos }) => heroIdHex === this.heroIdHex && pos === this.pos && this.closeUI() }
  }

  override draw() {
    const { listRune, noAnythingBox } = this._ui,
      hero = this.data.bag.hero.getItem(this.heroIdHex),
      runes = RuneUtil.getWearable(),
      scores = new Map(runes.map(rune => [rune, RuneUtil.getScore(rune)]))
    // The hero may be gone or the slot shut by now; then there is nothing to choose for.
    if (!hero || !HeroUtil.isRuneSlotOpen(hero, this.pos)) return this.closeUI()
    // Equal scores are settled by the higher `tid`; scores are worked out beforehand, once per
    // rune.
    listRune.array = runes.sort((a, b) => scores.get(b)! - scores.get(a)! || b.tid - a.tid)
    noAnythingBox.visible = !runes.length
  }

  protected override taps(): Taps<'HeroRuneOn'> {
    return { btnGetMore: () => PropGetInfoMan.getIns().showGetInfoDetail(FIRST, ItemType.RUNE) }
  }
}
