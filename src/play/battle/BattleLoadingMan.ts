/*
 * Shows a hero, a tip and the progress of loading while a fight isn't ready yet. `await` only sets
 * a timer, `show` fills the screen, and closing stops both that timer and the updates on each
 * frame.
 */
import { clock, loader } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { MathUtil } from '../../frame/util/MathUtil'
import { UIRole } from '../common/UIRole'
import type { BattlePlay } from './script/BattlePlay'
import { BattleResLoader } from './stage/BattleResLoader'

/** A fight that is there sooner begins without it. */
const PATIENCE = 300

/** Covers the screen while a fight's pictures come. */
export class BattleLoadingMan extends BaseMan<'BattleLoading'> {
  static readonly getIns = single(() => new BattleLoadingMan('BattleLoading'))
  protected override taps = () => ({})

  /** Opens soon, unless it is closed before. */
  await(play: BattlePlay): void {
    clock.once(PATIENCE, this, this.show, [play])
  }

  show(play: BattlePlay): void {
    const [{ tpl, skin }] = play.getStartTeamData(0)[0].heros
    this.openUI()
    this._ui.labName.text = tpl.name
    UIRole.addUIRole(skin || tpl.model, this._ui.boxModel, tpl.star)
  }

  override closeUI(): void {
    // Needed even if the screen hasn't opened yet: a `show` that still waits would otherwise cover
    // the fight.
    clock.clearAll(this)
    super.closeUI()
  }

  protected override initUI() {
    this.setLayer(2, 2)
  }

  protected override afterOpen() {
    clock.everyFrame(this, this.follow)
    loader.load('template/dongtaitishi.txt', text => {
      // Without a text the split gives one empty tip, so there is always an entry to pick.
      const tips = ((text as string | null) ?? '').split('#')
      this._ui.labDesc.text = tips[MathUtil.randomInt(0, tips.length - 1)]
    })
  }

  private follow() {
    this._ui.progBar.value = BattleResLoader.share
  }
}
