import { DataMan, type Hears } from '../../frame/DataMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type PlayTimes, SystemMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { PlayTimesUtil } from '../common/PlayTimesUtil'
import { Managers } from '../Managers'

/** What a sweep asks of whoever counts the tries. */
export interface SweepTries {
  /** Those that cost nothing any more. */
  readonly left: number
  /** Offers one for ingots, or tells that there is none. */
  ask(what: string, none: string, go: () => void): void
}

/** The tries of a day: free ones, those that can be bought, the price of the next. All are 0 before the first record. */
export class Tries extends DataMan implements SweepTries {
  /** The record, once the server has told it. */
  times?: PlayTimes

  /** @param most how many can be bought a day, where `BATTLE_TIMES` doesn't say it */
  constructor(
    private readonly funcId: number,
    private readonly most?: () => number,
  ) {
    super()
  }

  /** From a mode's record. Purchases it hears by itself. */
  set(playTimes?: PlayTimes): void {
    this.times = playTimes ?? this.times
  }

  get left(): number {
    return this.times ? Math.max(0, this.rules.freeTimes + this.bought - (this.times.freeTimes?.[1] ?? 0)) : 0
  }

  get bought(): number {
    return this.times?.buyTimes?.[1] ?? 0
  }

  get leftToBuy(): number {
    return this.times ? Math.max(0, (this.most?.() ?? this.rules.buyTimes) - this.bought) : 0
  }

  get price(): number {
    return this.times ? (PlayTimesUtil.getTimesTplCostObj(this.funcId, this.bought)?.num ?? this.rules.m1) : 0
  }

  ask(what: string, none: string, go: () => void): void {
    // what was bought just now isn't counted yet
    if (this.isUnderWay(SystemMsg.BUY_PLAY_TIMES_REQ)) return
    const green = (text: string | number) => StrUtil.getHtmlByColor(text, ColorDef.TIP_GREEN),
      question = () => this.leftToBuy > 0 && `是否花费${green(`${this.price}元宝`)}${what}<br>（今日还可购买${green(this.leftToBuy)}次）`
    if (!this.leftToBuy) Managers.noticeMan.showNotice(none)
    else MsgBoxMan.confirm(question, go, 'center', () => this.price)
  }

  /** Buys one after a question. */
  buy(what = '购买一次挑战次数？'): void {
    this.ask(what, '本日购买次数已达上限', () => this.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: this.funcId }))
  }

  protected override hears(): Hears {
    return { [SystemMsg.BUY_PLAY_TIMES_REC]: ({ funcId, playTimes }) => funcId === this.funcId && this.set(playTimes) }
  }

  get rules() {
    return TplMan.getTplInfo(TplName.BATTLE_TIMES, this.funcId) ?? { freeTimes: 0, buyTimes: 0, m1: 0 }
  }
}
