/*
 * Fills a row from an entry such as HappySpace6Man makes: the name of the land, its income in up
 * to four boxes, and the same sources again as a list. The heroes are the shared defenders, the
 * same for every row.
 */
import type { List } from '../../../../engine'
import { ItemUtil } from '../../../../frame/util/ItemUtil'
import type { Row } from '../../../../protocol/tables'
import { BaseCell } from '../../../common/BaseCell'
import { defenders } from '../guard'
import { showIncome } from '../income'

/** What a stronghold of another domain would earn. */
export class DongTianFuDiRwdCell extends BaseCell<{ config: Row<'DONGTAIFUDI_BASE'> }> {
  protected override fill({ config: { landName, sources } }: { config: Row<'DONGTAIFUDI_BASE'> }): void {
    this.set('nametxt', { text: landName })
    showIncome(
      ['rwd1', 'rwd2', 'rwd3', 'rwd4'].map(name => this.part(name)!),
      sources,
    )
    this.part<List>('rwdList')!.array = ItemUtil.splitStr2Arr(sources)
    this.part<List>('heroList')!.array = defenders
  }
}
