import { Image, stage } from '../engine'

/** A background in the middle of the stage, or with `anchorY: 1` on its lower edge, as large as it must be to cover it all. */
export class BgScaleImage extends Image {
  protected override get isGround(): boolean {
    return !!this.skin
  }

  protected override stageChanged(): void {
    super.stageChanged()
    if (!this.onStage) return void stage.off('resize', this, this.cover)
    stage.on('resize', this, this.cover)
    this.cover()
  }

  private cover() {
    const [width, height] = this.natural
    if (!width) return
    const scale = Math.max(stage.width / width, stage.height / height),
      { anchorY = 0.5 } = this,
      { x, y } = this.parent!.stageToLocal(stage.width / 2, stage.height * anchorY)
    this.apply({ width: width * scale, height: height * scale, anchorX: 0.5, anchorY, x, y })
  }
}
