import { LaterMan } from '../LaterMan'

/** The skills that talents and runes share, by tier. */
export class SkillPreviewMan extends LaterMan {
  private static popup?: SkillPreviewMan

  static override getIns(): SkillPreviewMan {
    return (SkillPreviewMan.popup ??= new SkillPreviewMan())
  }

  openTab(_tab: number): void {
    this.openUI()
  }
}
