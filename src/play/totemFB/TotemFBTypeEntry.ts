import type { Image, Label, Sprite } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { TotemFBDetailMan } from './TotemFBDetailMan'

const OPEN = '#52e20c',
  CLOSED = '#ffb59a',
  SUNDAY = 0,
  SATURDAY = 6

/** The way to a type of the totem trial, which is open on a weekday of its own and at weekends. */
export class TotemFBTypeEntry {
  constructor(
    private readonly box: Sprite,
    private readonly type: number,
  ) {}

  refresh(): void {
    const { name } = TplMan.getTplInfo(TplName.TOTEM_FB, this.type)!,
      { closed } = this,
      labTime = this.part<Label>('labTime')
    this.part<Label>('labName').text = name
    this.part('imgLock').visible = !!closed
    this.part<Image>('imgTotem').gray = !!closed
    labTime.apply(closed ? { text: closed, color: CLOSED } : { color: OPEN })
    CdTimer.showLeft(
      labTime,
      closed ? 0 : this.end,
      () => this.refresh(),
      ms => TimeUtil.getCdTimeStrByMs(ms, '[hh]:[mm]:[ss]后结束'),
    )
  }

  /** The day counts on which the finger comes down. */
  enter(): void {
    const { closed } = this
    if (closed) Managers.noticeMan.showNotice(closed)
    else TotemFBDetailMan.getIns().show(this.type)
  }

  /** When it opens; empty while it is open. */
  private get closed(): string {
    return [this.openDay, SUNDAY, SATURDAY].includes(TimeUtil.getToday()) ? '' : `${TimeUtil.getWeekDayStr(this.openDay)}、周末开启`
  }

  /** On its own day that ends it, on others the week does. */
  private get end(): number {
    const now = TimeUtil.getTimeStamp()
    return TimeUtil.getToday() === this.openDay ? TimeUtil.getDayEndTimeStamp(now) : TimeUtil.getWeekEndTimeStamp(now)
  }

  private get openDay(): number {
    return TplMan.getTplInfo(TplName.TOTEM_FB, this.type)!.openDay
  }

  private part<T extends Sprite>(name: string): T {
    return this.box.getChildByName<T>(name)!
  }
}
