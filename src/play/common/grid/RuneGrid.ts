import type { OwnRune } from '../../../frame/data/RuneBag'
import { RuneUtil } from '../../rune/RuneUtil'
import { ItemGrid } from './ItemGrid'

/** A rune; one that has levels tells its own. */
export class RuneGrid extends ItemGrid<OwnRune> {
  protected override updateInfo(): void {
    const { tid, baseTpl } = this.info
    super.updateInfo()
    if (tid > RuneUtil.LAST_PLAIN_RUNE && baseTpl && !baseTpl.isFood) this.txtNum.text = `${baseTpl.level}级`
  }
}
