import type { HtmlText, Sprite } from '../../engine'
import { PopupMan, type ScreenName } from '../../frame/PopupMan'
import { StrUtil } from '../../frame/util/StrUtil'

/** What a button takes, a row of buttons, and what stays free below everything. */
const BUTTON = 161,
  ROW = 75,
  BELOW = 24
/** A short description keeps a tip from being a mere strip. */
const LEAST = 120

/**
 * The base of popups about one item, made with `tip()`. They are filled when they open, and don't follow the item afterwards:
 * what changes it closes them first.
 */
export abstract class TipMan<S extends ScreenName> extends PopupMan<S> {
  /** Puts the visible parts below each other, from `y` on, and makes the popup as high as they are. */
  protected stack(y: number, gap: number, ...parts: Sprite[]): void {
    for (const part of parts) {
      if (!part.visible) continue
      part.y = y
      y += part.height + gap
    }
    this._ui.height = y - gap + BELOW
  }

  protected describe(htmlDesc: HtmlText, text: string): void {
    htmlDesc.apply({ innerHTML: StrUtil.str2Html(text, StrUtil.ON_DARK), leading: 5 })
    htmlDesc.height = Math.max(LEAST, htmlDesc.textHeight)
  }

  /** Shows these buttons of a box alone, evenly in a row; without any the box is hidden. */
  protected spread(box: Sprite, buttons: Sprite[]): void {
    const gap = (box.width - BUTTON * buttons.length) / (buttons.length + 1)
    place(box, buttons, i => [gap + i * (BUTTON + gap), 0])
  }

  /** The same in two columns; one that is left over stands in the middle. */
  protected pairs(box: Sprite, buttons: Sprite[]): void {
    const gap = (box.width - BUTTON * 2) / 3
    place(box, buttons, i => [
      i % 2 || i + 1 < buttons.length ? gap + (i % 2) * (BUTTON + gap) : (box.width - BUTTON) / 2,
      Math.floor(i / 2) * ROW,
    ])
  }
}

function place(box: Sprite, buttons: Sprite[], placeOf: (index: number) => [x: number, y: number]) {
  for (const button of box.children) button.visible = buttons.includes(button)
  for (const [i, button] of buttons.entries()) {
    const [x, y] = placeOf(i)
    button.pos(x + BUTTON / 2, y + ROW / 2)
    box.height = y + ROW
  }
  box.visible = buttons.length > 0
}
