/*
 * Shows the team's heroes in the order for a stone and the number of stones in the bag, and uses
 * one on confirmation. Opening the popup and a change of the heroes' state both lead to refresh,
 * which refills the list and then calls draw for the count and the icon.
 */
import { PopupMan, type Hears, type Taps } from '../../../frame/PopupMan'
import { GameCmd } from '../../../frame/GameCmd'
import { single } from '../../../frame/single'
import { ItemType } from '../../../protocol'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { GridFactory } from '../../common/grid/GridFactory'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'

/** The stone that heals everybody, and its explanation text. */
const STONE = 100045,
  RULES = 180

/** Heals the whole team by a stone. */
export class PalaceLifeMan extends PopupMan<'PalaceLife'> {
  static readonly getIns = single(() => new PalaceLifeMan('PalaceLife'))

  protected override hears(): Hears {
    // The heroes may change while the popup is closed, when there is nothing to refill.
    return { [GameCmd.PALACE_HERO_STATE_CHANGE]: () => this.isOpen && this.refresh() }
  }

  protected override taps(): Taps<'PalaceLife'> {
    return {
      tipBtn: () => ExplainTipsMan.showById(RULES),
      btnBuy: () => {
        Managers.shopMan.openTabUi(0, 0, 1)
        this.closeUI()
      },
      clickToUse: () =>
        // the run may end meanwhile
        MsgBoxMan.confirm(
          () => this.isOpen && '是否花费一个复活石恢复所有英雄生命和复活所有已阵亡的英雄？',
          () => {
            Managers.palaceMan.reqUseNvWaShi()
            this.closeUI()
          },
        ),
    }
  }

  /** Stones may be bought, or used up, meanwhile. */
  override draw() {
    this._ui.leftTimes.text = this.data.bag.prop.getNum(STONE)
    GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: STONE }, this._ui.boxBuyIconCtn)
  }

  protected override afterOpen() {
    this.refresh()
  }

  /**
   * The list is filled here and not in draw, so that a mere redraw of the stone count doesn't
   * throw the player back to the top.
   */
  private refresh() {
    this._ui.list.array = Managers.palaceMan.heroes('stone')
    this._ui.list.scrollTo(0)
    this.draw()
  }
}
