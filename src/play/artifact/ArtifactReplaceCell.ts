import type { HtmlText } from '../../engine'
import { AttrType } from '../../frame/util/AttrType'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { describeSkill } from './ArtifactRaising'
import { ArtifactStore } from './ArtifactStore'

interface Choice {
  tid: number
  /** The line-up carries it. */
  isUsed: boolean
  /** Gets the artifact to carry, or -1 for none. */
  choose(tid: number): void
}

/** An artifact for a line-up: the one that it carries can be taken off. */
export class ArtifactReplaceCell extends BaseCell<Choice> {
  override built(): void {
    this.part('btnOk')!.on('click', this, () => this.dataSource.choose(this.dataSource.tid))
    this.part('btnCancle')!.on('click', this, () => this.dataSource.choose(-1))
  }

  protected override fill({ tid, isUsed }: Choice): void {
    const { level, refineLevel } = ArtifactStore.getArtifactById(tid),
      attrs = ArtifactStore.getArtifactCpAttr(tid).map(attr => AttrType.toNameValueStr(attr, '+')),
      // two in a line, so that none breaks
      lines = attrs.flatMap((_, i) => (i % 2 ? [] : [attrs.slice(i, i + 2).join('　')]))
    GridFactory.addArtifactGrid({ tid }, this.part('artifactGrid')!).mouseEnabled = false
    this.set('artifactName', { text: ArtifactStore.getArtifactName(tid, level, refineLevel) })
    this.part<HtmlText>('artifactDesc')!.innerHTML = `${describeSkill(tid)}<br>${lines.join('<br>')}`
    this.set('btnOk', { visible: !isUsed })
    this.set('btnCancle', { visible: isUsed })
  }
}
