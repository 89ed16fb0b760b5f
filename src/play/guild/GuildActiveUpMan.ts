/*
 * Turns a change of activity level into a celebration: `show` compares the attributes of both
 * levels and hands the result on, and `fill` puts it on the screen.
 */
import { single } from '../../frame/single'
import { AttrType } from '../../frame/util/AttrType'
import { CelebrationMan } from '../common/CelebrationMan'
import { compareAttrs, type Rise, showRise } from '../common/LevelUpResultMan'
import { levelRow } from './levelRow'

const attrsOf = (level: number) => AttrType.splitStr2Dic(levelRow('GUILD_ACTIVE', level).attr)

/** Celebrates a new activity level, with what it gives to all heroes. */
export class GuildActiveUpMan extends CelebrationMan<'GuildActiveUp', Rise> {
  static readonly getIns = single(() => new GuildActiveUpMan('GuildActiveUp'))

  show({ before, now }: { before: number; now: number }): void {
    // A jump from level 2 to 5 compares those two rows directly; the levels between don't count.
    this.celebrate({ name: '仙盟活跃', levelBefore: before, levelAfter: now, attrList: compareAttrs(attrsOf(before), attrsOf(now)) })
  }

  protected override fill(rise: Rise) {
    showRise(this._ui, this._ui.nowLevel, rise)
  }
}
