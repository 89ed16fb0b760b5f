import { Container, Matrix, Sprite as Picture, type Texture, type TextureSource } from 'pixi.js'
import type { AnimInfo, FigureInfo, FramesInfo } from '../../protocol/assets'
import { type Clock, clock as screenClock } from '../Clock'
import { faults } from '../fault'
import { animAddress, type Frame, FramePack } from '../FramePack'
import { greyed } from '../grey'
import { loader } from '../Loader'
import { AGAIN } from '../Pack'
import { ResPack } from '../ResPack'
import { Sprite } from '../Sprite'
import { stage } from '../Stage'
import { Puppet, STEP } from './Puppet'

/** How far a figure may reach from its origin; one that stands further outside the stage does not move. */
const REACH = 700

/** Figures that have been made ready, by their description. */
const puppets = new WeakMap<FigureInfo, Puppet>()
/** What has been reported already. */
const missing = new Set<string>()
const place = new Matrix()

/**
 * Plays a moving picture by the clock it is given: a figure of parts, or a run of frames. Played once, it keeps its last pose.
 * Event: "stopped" with the motion's name, when one has been played to its end; also when there is nothing to show.
 */
export class AnimPlayer extends Sprite {
  /** Played in place of a motion that the figure lacks; else that is its first one. */
  protected spare = ''
  private _skin: string
  private _playRate = 1
  private motion = ''
  private looping: boolean
  /** When the motion began, on the clock; none until its picture is there. */
  private started?: number
  private ended = false

  private packs: [figure?: ResPack, run?: FramePack] = []
  /** Nothing will come to be shown. */
  private empty = false
  private puppet?: Puppet
  private run?: { frames: readonly Frame[]; rate: number }
  /** Where each part of the figure stands. */
  private pose = new Float32Array()
  private body = this.addOwn(new Container<Picture>())
  /** The coloured pictures of what `body` holds. */
  private textures: Texture[] = []

  constructor(
    skin = '',
    private loop = true,
    private clock: Clock = screenClock,
  ) {
    super()
    this._skin = skin
    this.looping = loop
  }

  /** The name of what is played. The last one set shows, whichever arrives first. */
  get skin(): string {
    return this._skin
  }
  set skin(value: string) {
    if (value === this._skin) return
    this._skin = value
    this.rewind()
    if (this.onStage) this.take()
  }

  /** How fast it plays against its clock; acts at once. */
  get playRate(): number {
    return this._playRate
  }
  set playRate(value: number) {
    const { time } = this
    this._playRate = value
    if (this.started !== undefined && !this.ended) this.begin(time)
  }

  /** Plays a motion from its beginning, the first one when none is named. */
  play(motion = '', loop = this.loop): void {
    this.motion = motion
    this.looping = loop
    this.rewind()
    if (this.puppet || this.run) this.begin()
    else if (this.empty) this.lack()
  }

  override dispose(): void {
    this.clock.clearAll(this)
    super.dispose()
  }

  /** For subclasses: a motion has been played to its end. */
  protected stopped(motion: string): void {
    this.event('stopped', motion)
  }

  protected override stageChanged(): void {
    if (this.onStage) this.take()
    else this.give()
  }

  protected override colourChanged(): void {
    this.textures.forEach((texture, i) => {
      this.body.children[i].texture = this.greyed ? greyed(texture) : texture
    })
  }

  /** Ms of the motion that have been played. */
  private get time(): number {
    return this.started === undefined ? 0 : (this.clock.now - this.started) * this._playRate
  }

  private get length(): number {
    return this.run ? (this.run.frames.length * 1000) / this.run.rate : this.puppet!.length(this.shown)
  }

  /** The motion of the figure that shows; it need not have the one that was asked for. */
  private get shown(): string {
    const puppet = this.puppet!
    if (puppet.has(this.motion)) return this.motion
    return puppet.has(this.spare) ? this.spare : puppet.first
  }

  private rewind() {
    this.started = undefined
    this.ended = false
    this.clock.clear(this, this.end)
  }

  private begin(time = 0) {
    this.started = this.clock.now - time / this._playRate
    if (!this.looping) this.clock.once((this.length - time) / this._playRate, this, this.end)
    this.clock.everyFrame(this, this.move)
    this.show()
  }

  private end() {
    this.ended = true
    this.clock.clear(this, this.move)
    if (this.puppet || this.run) this.show()
    this.stopped(this.motion)
  }

  /** Fetches what it shows, in place of what it showed. */
  private take(load: 'load' | 'loadAhead' = 'load') {
    const skin = this._skin
    this.give()
    if (!skin) return this.lack()
    loader[load](animAddress(skin), file => {
      const info = file as AnimInfo | null | undefined
      if (!this.onStage || skin !== this._skin || this.packs.length) return
      if (info === undefined) screenClock.once(AGAIN, this, this.take, ['loadAhead'])
      if (!info) this.lack()
      else if ('frames' in info) this.packs = [undefined, FramePack.getRes(skin, this, frames => this.dressRun(info, frames))]
      else this.packs = [ResPack.getRes(info.image, this, () => this.dressFigure(info))]
    })
  }

  private give() {
    ResPack.delRes(this.packs[0], this)
    FramePack.delRes(this.packs[1], this)
    this.packs = []
    this.textures = []
    this.empty = false
    this.puppet = this.run = undefined
    this.clock.clear(this, this.move)
    screenClock.clear(this, this.take)
    for (const ink of this.body.removeChildren()) ink.destroy()
  }

  /** There is nothing to show: a gap, and who waits for the end is told. */
  private lack() {
    this.empty = true
    if (this._skin && !missing.has(this._skin)) faults.report('AnimLoadFail', this._skin)
    missing.add(this._skin)
    if (!this.looping && !this.ended) this.clock.once(0, this, this.end)
  }

  private dressRun({ rate }: FramesInfo, frames: readonly Frame[]) {
    if (!frames.length) return this.lack()
    this.run = { frames, rate }
    this.dress([new Picture(frames[0].texture)])
  }

  private dressFigure(info: FigureInfo) {
    const page = loader.get<TextureSource>(info.image)
    if (!page) return this.lack()
    this.puppet = puppets.get(info) ?? new Puppet(info)
    puppets.set(info, this.puppet)
    this.pose = new Float32Array(info.parts.length * STEP)
    this.dress(
      this.puppet.cuts.map(({ cut: [x, y, width, height, left, top] }) => {
        const texture = loader.cut(page, `${info.image}:${x},${y}`, x, y, width, height)
        return new Picture({ texture, anchor: { x: -left / width, y: -top / height } })
      }),
    )
  }

  private dress(inks: Picture[]) {
    this.textures = inks.map(ink => ink.texture)
    this.body.addChild(...inks)
    this.colourChanged()
    if (this.ended) this.show()
    else this.begin(this.time)
  }

  private move() {
    if (this.seen) this.show()
  }

  /** Shown, and not far outside the stage. */
  private get seen(): boolean {
    if (!this.isShown) return false
    const { a, b, tx, ty } = this.view.getGlobalTransform(place, false),
      reach = REACH * Math.hypot(a, b)
    return tx > -reach && ty > -reach && tx < stage.width + reach && ty < stage.height + reach
  }

  private show() {
    const time = this.ended ? this.length : this.time
    if (this.run) this.showFrame(this.run.frames, Math.floor((time * this.run.rate) / 1000))
    else this.showPose(this.puppet!, time)
  }

  private showFrame(frames: readonly Frame[], index: number) {
    const { texture, x, y } = frames[this.looping ? index % frames.length : Math.min(index, frames.length - 1)],
      [ink] = this.body.children
    this.textures[0] = texture
    ink.texture = this.greyed ? greyed(texture) : texture
    ink.position.set(x, y)
  }

  private showPose(puppet: Puppet, time: number) {
    const { pose } = this
    puppet.pose(this.shown, time, this.looping, pose)
    for (let i = 0; i < puppet.cuts.length; i++) {
      const ink = this.body.children[i],
        at = puppet.cuts[i].part * STEP
      ink.alpha = pose[at + 6]
      ink.setFromMatrix(place.set(pose[at], pose[at + 1], pose[at + 2], pose[at + 3], pose[at + 4], pose[at + 5]))
    }
  }
}
