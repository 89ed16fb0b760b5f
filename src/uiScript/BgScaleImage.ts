import { Image, stage } from '../engine'

/** A background in the middle of its screen, as large as it must be to cover the whole stage. */
export class BgScaleImage extends Image {
  protected override stageChanged(): void {
    super.stageChanged()
    if (!this.onStage) return void stage.off('resize', this, this.cover)
    stage.on('resize', this, this.cover)
    this.cover()
  }

  private cover() {
    const [width, height] = this.natural
    if (!width) return
    const scale = Math.max(stage.width / width, stage.height / height)
    this.apply({ width: width * scale, height: height * scale, centerX: 0, centerY: 0 })
  }
}
