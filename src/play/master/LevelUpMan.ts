import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Bodies } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { CelebrationMan } from '../common/CelebrationMan'
import { Managers } from '../Managers'

type Rise = Bodies['2.101']

/** From the panel's upper edge to what stands below the levels, and what a row of rewards and one of functions take. */
const TOP = 128,
  REWARDS = 156,
  FUNCTION = 117
const BORDER = 18
const MOST_FUNCTIONS = 2
/** So many rewards stand beside each other. Of more, half a one shows that the row goes on. */
const MOST_REWARDS = 5,
  SOME_REWARDS = 4.5

/** Celebrates a new level of the player: what it brought, what it opened, and what the next ones will open. */
export class LevelUpMan extends CelebrationMan<'LevelUp', Rise> {
  static readonly getIns = single(() => new LevelUpMan('LevelUp'))

  show(rise: Rise): void {
    this.celebrate(rise)
  }

  protected override fill({ oldLevel, newLevel, rwd }: Rise) {
    const { _ui: ui } = this,
      functions = functionsAbove(oldLevel),
      rewards = ItemUtil.splitStr2Arr(rwd)
    ui.labCur.text = oldLevel
    ui.labNext.text = newLevel
    ui.listRwd.repeatX = rewards.length > MOST_REWARDS ? SOME_REWARDS : rewards.length
    this.reveal(ui.listRwd, rewards)
    ui.listFun.array = functions
    ui.listFun.scrollTo(0)
    ui.listFun.y = TOP + (rewards.length ? REWARDS : 0)
    ui.height = ui.listFun.y + Math.min(functions.length, MOST_FUNCTIONS) * FUNCTION + BORDER
  }
}

/** What the levels above the old one open, the nearest first: some of it is open now. */
function functionsAbove(oldLevel: number) {
  const rows = TplMan.getTplInfo(TplName.FUNC_OPEN) ?? []
  return rows
    .filter(({ lvUpShow, level }) => lvUpShow && level > oldLevel)
    .sort((a, b) => a.level - b.level)
    .map(row => ({ funOpenTpl: row, open: Managers.funcMan.checkFuncOpen(row.id, false) }))
}
