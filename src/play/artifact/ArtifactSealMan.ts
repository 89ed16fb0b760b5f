/*
 * Lets the player choose how many seals to use on one artifact and passes that number to
 * artifactMan. Opening stores the artifact's id and sets the counter, whose present number is
 * later read both for the label and for the request.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { ArtifactStore } from './ArtifactStore'

/** Uses seals on an artifact, as many as its level allows. */
export class ArtifactSealMan extends PopupMan<'ArtifactSeal'> {
  static readonly getIns = single(() => new ArtifactSealMan('ArtifactSeal'))
  private openTid = 1

  openTidSeal(tid: number): void {
    this.openTid = tid
    this.openUI()
    const { attr0, attr1, useNumLab, shenYIngIcon, subAndAdd } = this._ui,
      { level, sealNum } = ArtifactStore.getArtifactById(tid),
      [first, second] = ArtifactStore.getSealAttr(sealNum).map(attr => ({ ...attr, gap: '+' })),
      most = ArtifactStore.getSealsLeft(tid)
    attr0.dataSource = first
    attr1.dataSource = second
    useNumLab.text = `当前已使用:${sealNum}/${TplMan.getTplInfo(TplName.ARTIFACT_SEAL, level)?.propNumLimit}`
    GridFactory.addItemGrid({ type: ItemType.PROP, tid: this.seal }, shenYIngIcon)
    // The counter starts at its maximum: with a limit of 4, one seal used and ten owned, that is
    // 3.
    subAndAdd.dataSource = { maxNum: most, nowNum: most, caller: this, callBack: this.showCount }
  }

  protected override taps(): Taps<'ArtifactSeal'> {
    return { btnUse: () => this.use() }
  }

  private get seal(): number {
    return TplMan.getGlobalValue(GlobalId.ARTIFACT_SEAL_PROP)
  }

  private showCount() {
    // On the left is what the bag holds, which may exceed what the level allows.
    this._ui.propNum.text = `${this.data.bag.prop.getNum(this.seal)}/${this._ui.subAndAdd.nowNum}`
  }

  private use() {
    const { nowNum } = this._ui.subAndAdd
    // With zero chosen nothing is requested, yet the window closes all the same.
    if (nowNum) Managers.artifactMan.upSealArtifact(this.openTid, nowNum)
    this.closeUI()
  }
}
