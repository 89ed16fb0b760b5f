import type { Label } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { CdTimer } from '../../../frame/util/CdTimer'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'

/** A mode of the list; the times are missing where it has none of its own. */
export interface LimitActEntry {
  tpl: Row<'LIMITACTENTER'>
  startTime?: number
  endTime?: number
}

/** Counts down to the start of its mode, then to the end. */
export class LimitActEnterCell extends BaseCell<LimitActEntry> {
  protected override fill({ tpl, startTime = 0, endTime = 0 }: LimitActEntry) {
    const now = TimeUtil.getTimeStamp(),
      isBefore = now < startTime
    this.set('iconImg', { skin: ResMan.getUrl(ResType.IMAGE_ICON, tpl.icon) })
    this.set('name', { text: tpl.name })
    this.set('tip', { text: isBefore ? '后开始' : '后结束', visible: endTime > 0 })
    this.set('cdTime', { visible: endTime > 0 })
    CdTimer.stop(this, this.tick)
    if (endTime) CdTimer.start((isBefore ? startTime : endTime) - now, this, this.tick)
  }

  private tick(_left: number, isEnd: boolean, text: string) {
    const time = this.part<Label>('cdTime')!
    time.text = text
    this.set('tip', { x: time.x + time.width + 6 })
    if (isEnd) this.dataSource = this.dataSource
  }
}
