import { type Bodies, ItemType, type Rune, type RuneRecord } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'
import { RuneDecoder } from '../MsgDecoders'
import { TplQuery } from '../util/TplQuery'
import { ItemBag } from './ItemBag'

/** A rune with its template row. */
export type OwnRune = Rune & { baseTpl: Row<'RUNE'> }

/** The runes that no hero wears. A rune that changes is a new object: who shows the old one can tell what has changed. */
export class RuneBag extends ItemBag<OwnRune, RuneRecord> {
  constructor() {
    super(ItemType.RUNE)
  }

  runeTupo({ rune }: Bodies['5.32']): void {
    if (this.change(rune)) LogicModule.sendCmd(GameCmd.BAG_RUNE_TUPO)
  }

  runeLevelUp({ rune }: Bodies['5.34']): void {
    const old = this.getItem(rune._idHex)
    if (!old) return
    const fresh = RuneBag.toRune(rune)
    this.put(fresh)
    LogicModule.sendCmd(GameCmd.BAG_RUNE_LEVEl_UP, { rune: fresh })
    RuneBag.tellRisenSkills(old, fresh)
  }

  static toRune(record: RuneRecord): OwnRune {
    const rune = RuneDecoder.RunePO(record)
    TplQuery.queryItem(rune)
    return rune as OwnRune
  }

  /** A rune that gains a level may raise one of its skills. */
  static tellRisenSkills(old: Rune, fresh: Rune): void {
    const risen = fresh.skillIds
      .map((after, i) => ({ before: old.skillIds[i], after }))
      .filter(({ before, after }) => before && before !== after)
    if (risen.length) LogicModule.sendCmd(GameCmd.RUNE_SKILL_LEVEL_UP, risen)
  }

  protected override complete(record: RuneRecord): OwnRune {
    return RuneBag.toRune(record)
  }
}
