import { DESIGN_HEIGHT, Scroller, type Sprite } from '../../engine'

/** Height of the layers' pictures. */
const HIGH = 1625

/** The layers of a scene slide against each other under the finger: each by as much as it is wider than the screen. */
export class Panorama extends Scroller {
  /**
   * @param layers the last one is the nearest and stays under the finger
   * @param lift px by which they stand higher on a screen of the design's height, so that what lies below covers nothing
   */
  constructor(
    private screen: Sprite,
    private layers: Sprite[],
    private lift: number,
  ) {
    super('x')
    this.elasticEnabled = false
    this.fit()
    this.value = this.max / 2
    this.on('scroll', this, this.place)
    screen.on('resize', this, this.fit)
  }

  /** It moves the layers itself, and nothing else on the screen. */
  override get x(): number {
    return 0
  }

  private fit() {
    const share = this.value / this.max
    this.measure(this.screen.width, this.layers.at(-1)!.width)
    this.value = share * this.max || 0
    const spare = HIGH - this.screen.height
    for (const layer of this.layers) layer.centerY = -Math.max(0, (this.lift * spare) / (HIGH - DESIGN_HEIGHT))
    this.place()
  }

  private place() {
    const share = this.value / this.max - 0.5
    for (const layer of this.layers) layer.centerX = -share * (layer.width - this.screen.width)
  }
}
