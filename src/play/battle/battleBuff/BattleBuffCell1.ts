import type { List } from '../../../engine'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import type { BuffedHero } from './BattlebuffMan'
import { BattlebuffdataMan } from './BattlebuffdataMan'
import type { BuffGroup } from './groups'

/** As many groups have room beside a hero; a tap shows them all. */
const ROOM = 8

/** A hero of a fight and the signs of its buffs. */
export class BattleBuffCell1 extends BaseCell<BuffedHero> {
  override built(): void {
    this.part('boxBuff')!.on('click', this, () => BattlebuffdataMan.getIns().show(this.dataSource.pid))
  }

  protected override fill({ hero, alive, groups }: BuffedHero): void {
    GridFactory.addItemGrid(hero, this.part('boxCtn')!).mouseEnabled = false
    this.set('imgMask', { visible: !alive })
    this.part<List<BuffGroup>>('listBuff')!.array = groups.slice(0, ROOM)
    this.set('boxBuff', { visible: groups.length > 0 })
  }
}
