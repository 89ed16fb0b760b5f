/*
 * Holds a callback and an index until the player confirms. The caller hands the callback to
 * choose, a click in the list moves the index and redraws, and the sure button passes the text at
 * that index to the callback before the popup closes.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** Offers a few manifestos to whoever founds a guild. */
export class GuildManifesto1Man extends PopupMan<'GuildManifesto1'> {
  static readonly getIns = single(() => new GuildManifesto1Man('GuildManifesto1'))
  private chosen = 0
  private answer: (text: string) => unknown = () => {}

  /** @param answer takes the one that the player has confirmed */
  choose(answer: (text: string) => unknown): void {
    this.answer = answer
    this.openUI()
  }

  protected override taps(): Taps<'GuildManifesto1'> {
    return {
      btnSure: () => {
        this.answer(this.texts[this.chosen])
        this.closeUI()
      },
    }
  }

  protected override initUI() {
    this._ui.infoList.clickHandler = (_, index) => {
      this.chosen = index
      this.draw()
    }
  }

  override draw() {
    // Texts and marks are built in one order, so the index of a click is also the index in texts.
    this._ui.infoList.array = this.texts.map((text, i) => ({ text, isChosen: i === this.chosen }))
  }

  private get texts(): string[] {
    return (TplMan.getTplInfo(TplName.GUILD_INFO) ?? []).map(({ text }) => text)
  }
}
