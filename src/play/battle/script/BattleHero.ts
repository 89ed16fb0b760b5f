import { TplMan } from '../../../frame/tpl/TplMan'
import { AttrType } from '../../../frame/util/AttrType'
import type { HeroEntry } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { BattleBuff } from './BattleBuff'
import type { ResultOf } from './BattleResult'

/** How a hero stands in a fight that is being shown. */
export class BattleHero {
  /** Its id within the script. */
  readonly pid: number
  readonly tid: number
  /** 1 or 2. */
  readonly team: number
  /** 1 to 9; 1 to 3 are the front. */
  readonly pos: number
  readonly level: number
  /** 0 for none. */
  readonly skin: number
  /** As they were to begin with: of what happens later only the health is kept. */
  readonly attr: Record<number, number> = {}
  readonly buffs: BattleBuff[]
  alive: boolean
  private _hpMax = 0
  private _hpCur = 0
  private _tpl?: Row<'HERO'>

  constructor({ pid, heroTid, team, pos, level, skin, attr, buff }: HeroEntry) {
    this.pid = pid
    this.tid = heroTid
    this.team = team
    this.pos = pos
    this.level = level
    this.skin = skin
    for (const part of [attr.self, attr.artifact, attr.scene, attr.camp]) AttrType.mergeDic2Dic(this.attr, part?.raw ?? {})
    this.buffs = buff.list.map(entry => new BattleBuff(entry))
    this.hpMax = this.attr[AttrType.HP] ?? 0
    this.hpCur = this.attr[AttrType.HP_CUR] ?? 0
    this.alive = this.hpCur > 0
  }

  get tpl(): Row<'HERO'> {
    return (this._tpl ??= TplMan.getTplInfo(TplName.HERO, this.tid)!)
  }

  get hpMax(): number {
    return this._hpMax
  }
  set hpMax(value: number) {
    this._hpMax = value
    this.hpCur = Math.min(this.hpCur, value)
  }

  /** Never below 0 nor above `hpMax`. */
  get hpCur(): number {
    return this._hpCur
  }
  set hpCur(value: number) {
    this._hpCur = Math.max(0, Math.min(value, this.hpMax))
  }

  attrChange({ attrType, attrValue }: ResultOf<1>): void {
    if (attrType === AttrType.HP) this.hpMax += attrValue
    if (attrType === AttrType.HP_CUR) this.hpCur += attrValue
  }

  buffAdd({ buff }: ResultOf<2>): void {
    this.buffs.push(buff)
  }

  buffUpdate({ buff }: ResultOf<4>): void {
    const index = this.buffs.findIndex(({ pid }) => pid === buff.pid)
    if (index >= 0) this.buffs[index] = buff
  }

  /** Answers with the buff that has ended. */
  buffRemove({ buffPid }: ResultOf<5>): BattleBuff | undefined {
    const index = this.buffs.findIndex(({ pid }) => pid === buffPid)
    return index < 0 ? undefined : this.buffs.splice(index, 1)[0]
  }

  resurrect({ hpCur }: ResultOf<6>): void {
    this.alive = true
    this.hpCur = hpCur
  }

  dead(_result: ResultOf<7>): void {
    this.alive = false
    this.hpCur = 0
  }
}
