import { TplMan } from '../../../frame/tpl/TplMan'
import type { BuffEntry } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'

/** A buff that a hero holds. */
export class BattleBuff {
  /** Its id within the script. */
  readonly pid: number
  readonly tid: number
  readonly tpl: Row<'BUFF'> | null
  /** What a shield can still take. */
  readonly hp: number
  /** The round, counted from 1, at which it ends; 0 when rounds do not end it. */
  readonly roundRemove: number

  constructor({ pid, tid, hp = 0, roundRemove }: BuffEntry) {
    this.pid = pid
    this.tid = tid
    this.tpl = TplMan.getTplInfo(TplName.BUFF, tid)
    this.hp = hp
    this.roundRemove = roundRemove
  }
}
