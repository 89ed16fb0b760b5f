import type { HtmlText, Panel, Sprite } from '../../engine'
import { PopupMan, type ScreenName, type Taps } from '../../frame/PopupMan'
import { StrUtil } from '../../frame/util/StrUtil'

const GAP = 24

/** The base of popups made with `rules()`: sections with texts of the explanation table, whose ids follow each other. */
export abstract class RulesMan<S extends ScreenName> extends PopupMan<S> {
  /** For subclasses: the first text. */
  protected abstract readonly first: number
  /** What the layout calls the panel, its sections and their texts. */
  protected readonly names: readonly [string, string, string] = ['uiPanel', 'box', 'tip']

  /** Nothing but `btnClose`. */
  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  protected override afterOpen() {
    const parts = this._ui as unknown as Record<string, Sprite | undefined>,
      [panel, section, text] = this.names
    let y = 0
    for (let i = 0; parts[section + i]; i++) {
      const tip = parts[text + i] as HtmlText
      tip.innerHTML = StrUtil.getHtmlExplainTipById(this.first + i)
      parts[section + i]!.apply({ y, height: tip.y + tip.height })
      y += tip.y + tip.height + GAP
    }
    ;(parts[panel] as Panel).refresh()
  }
}
