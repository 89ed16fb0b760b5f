import { type Container, NineSliceSprite, Sprite as Picture, Texture } from 'pixi.js'
import { greyed } from './grey'
import { loader } from './Loader'
import { ResPack } from './ResPack'
import { Sprite } from './Sprite'

/** A jpg as high as that lies behind a whole screen. While it can't be had, a colour takes its place: the screen before would shine through. */
const GROUND_HEIGHT = 1000,
  GROUND_COLOR = '#1f4254'

/**
 * A picture by address. Its natural size is known at once; the picture itself arrives late and shows only if it is still wanted.
 * Given another size it stretches, by its nine-slice margins where it has them.
 */
export class Image extends Sprite {
  /** Which of the frames stacked in the picture shows. */
  protected state = 0
  private _skin = ''
  private slice?: number[]
  private picture?: Picture | NineSliceSprite
  private pack?: ResPack

  constructor(skin = '') {
    super()
    if (skin) this.skin = skin
  }

  get skin(): string {
    return this._skin
  }
  set skin(value: string) {
    const address = value?.trim() ?? ''
    if (address === this._skin) return
    this._skin = address
    if (this.onStage) this.take()
    this.contentChanged()
  }

  /** Nine-slice margins "top,right,bottom,left"; a picture that brings its own needs none. */
  get sizeGrid(): string {
    return this.slice?.join(',') ?? ''
  }
  set sizeGrid(value: string) {
    this.slice = value ? value.split(',').slice(0, 4).map(Number) : undefined
    this.show()
  }

  /** Whether its picture is there and lets nothing shine through: a jpg has no transparent parts. */
  get isSolid(): boolean {
    return !!this.picture?.visible && (this.isGround || this._skin.endsWith('.jpg'))
  }

  /** For subclasses: whether it lies behind a whole screen. */
  protected get isGround(): boolean {
    return this._skin.endsWith('.jpg') && (loader.picture(this._skin)?.size[1] ?? 0) >= GROUND_HEIGHT
  }

  protected override get contentWidth(): number {
    return this.natural[0] || super.contentWidth
  }
  protected override get contentHeight(): number {
    return this.natural[1] || super.contentHeight
  }

  /** Width and height of one state of the picture. */
  protected get natural(): readonly [number, number] {
    const texture = this._skin && !loader.picture(this._skin) ? loader.texture(this._skin) : null
    return loader.picture(this._skin)?.size ?? (texture ? [texture.width, texture.height] : [0, 0])
  }

  /** For subclasses: the width and height in which the picture is drawn. */
  protected get room(): readonly [number, number] {
    return [this.width, this.height]
  }

  /** For subclasses: shows the picture as it should be now. */
  protected show(): void {
    const texture = this.onStage && this._skin ? loader.texture(this._skin, this.state) : null
    this.clearDrawing()
    if (!texture) {
      if (this.picture) this.picture.visible = false
      if (this.onStage && this.isGround) this.drawRect(0, 0, ...this.room, GROUND_COLOR)
      return
    }
    const [width, height] = this.room
    const [top, right, bottom, left] = this.slice ?? loader.picture(this._skin)?.slice ?? []
    const sliced = left !== undefined && (width !== texture.width || height !== texture.height)
    if (!this.picture || this.picture instanceof NineSliceSprite !== sliced) {
      this.picture?.destroy()
      this.picture = this.addOwn<Container>(sliced ? new NineSliceSprite(Texture.EMPTY) : new Picture()) as Picture
    }
    this.picture.texture = this.greyed ? greyed(texture) : texture
    if (this.picture instanceof NineSliceSprite)
      Object.assign(this.picture, { topHeight: top, rightWidth: right, bottomHeight: bottom, leftWidth: left })
    this.picture.width = width
    this.picture.height = height
    this.picture.visible = true
  }

  protected override fit(): void {
    this.show()
  }

  protected override colourChanged(): void {
    this.show()
  }

  protected override stageChanged(): void {
    if (this.onStage) this.take()
    else this.give()
  }

  /** Holds the picture's file while this stands on the stage. */
  private take() {
    this.show()
    if (this._skin) this.pack = ResPack.getRes(loader.fileOf(this._skin), this, this.arrived, this.pack)
    else this.give()
  }

  private give() {
    ResPack.delRes(this.pack, this)
    this.pack = undefined
    this.show()
  }

  private arrived() {
    this.show()
    // a picture that the atlas map doesn't know has told its size only now
    if (!loader.picture(this._skin)) this.resized()
  }
}
