import { Image, stage } from '../engine'

/** A background in the middle of the stage, as large as it must be to cover it all. */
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
    const { x, y } = this.parent!.stageToLocal(stage.width / 2, stage.height / 2)
    this.apply({ width: width * scale, height: height * scale, anchorX: 0.5, anchorY: 0.5, x, y })
  }
}
