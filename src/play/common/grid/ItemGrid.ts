import { Image, Label, Sprite, type TapEvent } from '../../../engine'
import { UIEffect } from '../../../engine/anim'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { StrUtil } from '../../../frame/util/StrUtil'
import type { Item, ItemTpl } from '../../../frame/util/TplQuery'
import { ItemType } from '../../../protocol'
import { ClickSound } from '../../../uiScript/ClickSound'
import { ScaleClick } from '../../../uiScript/ScaleClick'
import { ItemTips } from '../../Managers'
import { StrokeTextUtil } from '../StrokeTextUtil'

/** Where the item is, for its tip: nothing can be done to what an icon shows. */
const LOOKED_AT = 2
/** Px that a number has at least on the screen, however small the icon is. */
const READABLE = 20
/** Kinds that come in amounts: of these even a single one shows its count. */
const counted: number[] = [ItemType.WEALTH, ItemType.PROP, ItemType.FRAGMENT, ItemType.FAIRYFRAG]

/**
 * The icon of an item: its picture in a frame of its quality, with its count. Other kinds of icons add their own marks.
 * A kind with an entry in `ItemTips` takes taps; any other leaves them to what it stands in.
 */
export class ItemGrid<T extends Item = Item> extends Sprite {
  /** False leaves taps to the cell around it. */
  canOprate = true
  /** Whether it shrinks while it is pressed. */
  scaleClick = true
  /** The size in which everything is drawn, and that of the picture in it. */
  protected gridWidth = 120
  protected gridHeight = 120
  protected iconWidth = 104
  protected iconHeight = 104
  /** Holds all parts, and fits them to the icon's own size. */
  protected readonly ctn = this.addChild(new Sprite())
  private bg = this.ctn.addChild(new Image())
  private icon = this.ctn.addChild(new Image())
  private numbers = new Map<Label, number>()
  protected readonly txtNum = this.addNumber(24)
  private sign?: Sprite
  private quaEff?: UIEffect
  private pressable = false
  private _info!: T

  constructor() {
    super()
    this.initSize()
    this.ctn.size(this.gridWidth, this.gridHeight)
    this.icon.apply({ width: this.iconWidth, height: this.iconHeight, centerX: 0, centerY: 0 })
    this.txtNum.apply({ right: 10, bottom: 6 })
    this.size(this.gridWidth, this.gridHeight)
  }

  /** What it shows. */
  get info(): T {
    return this._info
  }
  set info(info: T) {
    this._info = info
    this.updateInfo()
  }

  /** The picture that belongs to a template row, by its name among the icons. */
  static getIconId(type: number, { icon }: ItemTpl): string {
    return type === ItemType.FAIRYFRAG ? `fairy${icon}` : `${icon}`
  }

  updateNum(num: number): void {
    this.txtNum.text = num ? StrUtil.num2Str(num) : ''
  }

  hideBg(): void {
    this.bg.visible = false
  }

  /** Shows the level in a corner. */
  set showLevel(show: boolean) {
    this.sign?.dispose()
    this.sign = show ? this.ctn.addChild(makeSign(this.level)) : undefined
  }

  override get takesTaps(): boolean {
    return super.takesTaps || (this.canOprate && (!!this.showTip || this.onClick !== ItemGrid.prototype.onClick))
  }

  override react(event: TapEvent): void {
    if (event.type === 'click' && this.canOprate) this.onClick(event)
    // most icons are never pressed, and do without the effect
    if (event.type !== 'press' || this.pressable) return
    this.pressable = true
    const click = new (this.scaleClick ? ScaleClick : ClickSound)()
    click.soundName = 'se_icon_click.wav'
    click.attach(this)
  }

  /** For subclasses: the sizes in which they are drawn. */
  protected initSize(): void {}

  /** For subclasses: shows the item. It may have shown another one before. */
  protected updateInfo(): void {
    const { type = 0, baseTpl, num = 0 } = this.info
    this.draw(this.picture, baseTpl?.quality)
    this.updateNum(num > 1 || counted.includes(type) ? num : 0)
    this.updateQuaEff()
  }

  /** Light turns behind the rarest things. */
  protected updateQuaEff(): void {
    const { quaEff } = (this.info.baseTpl ?? {}) as { quaEff?: number }
    if (!quaEff === !this.quaEff) return
    this.quaEff?.dispose()
    this.quaEff = quaEff ? new UIEffect('UI/shengli_4', true).pos(this.gridWidth / 2, this.gridHeight / 2).scale(0.21) : undefined
    if (this.quaEff) this.ctn.addChildAt(this.quaEff, 1)
  }

  /** For subclasses: shows a picture by its address, in the frame of a quality or without one. */
  protected draw(picture: string, quality?: number): void {
    this.icon.skin = picture
    this.bg.skin = quality === undefined ? '' : ResMan.getUrl(ResType.IMAGE, `grid/bg_qua${quality}.png`)
  }

  /** For subclasses: the address of the item's picture. */
  protected get picture(): string {
    const { type = 0, baseTpl } = this.info
    return baseTpl ? ResMan.getUrl(ResType.IMAGE_ICON, ItemGrid.getIconId(type, baseTpl)) : ''
  }

  /** For subclasses: a number on the picture. */
  protected addNumber(size: number): Label {
    const label = this.ctn.addChild(StrokeTextUtil.getStrokeText('#fffdf1', size, 5))
    this.numbers.set(label, size)
    return label
  }

  /** For subclasses: what `showLevel` shows. */
  protected get level(): number {
    return 0
  }

  /** Opens what there is to know about the item. */
  protected onClick(event: TapEvent): void {
    event.stop()
    this.showTip?.(this.info, LOOKED_AT)
  }

  /** For subclasses: nothing where taps are left to what the icon stands in. */
  protected get showTip(): (typeof ItemTips)[number] {
    return ItemTips[this._info?.type ?? Number.NaN]
  }

  protected override fit(): void {
    const scale = this.width / this.gridWidth
    this.ctn.scale(scale, this.height / this.gridHeight)
    for (const [label, size] of this.numbers) label.fontSize = Math.max(size, Math.round(READABLE / scale))
  }
}

/** The round sign that holds a level. */
function makeSign(level: number): Sprite {
  const sign = new Image(ResMan.getUrl(ResType.IMAGE_BASEUI, 'Progress5bg.png')).apply({ width: 30, height: 30, right: 0, bottom: 0 })
  sign.addChild(new Label(level)).apply({ color: '#fff3cf', fontSize: 20, centerX: 0, centerY: 0 })
  return sign
}
