/*
 * Shows the map of one domain and opens a popup for each stronghold tapped on it. show() sends the
 * request for the map data and then opens the screen anew; the answer is heard but changes
 * nothing, so the map looks the same with or without it.
 */
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { DongTianFuDiMsg } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { strongholds } from '../../../ui/dongTianFuDi/strongholds'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import { HappySpace2Man } from './HappySpace2Man'
import { HappySpace3Man } from './HappySpace3Man'
import { HappySpace7Man } from './HappySpace7Man'

const RULES = 191

/** The strongholds of another domain. */
export class HappySpace5Man extends BaseMan<'HappySpace5'> {
  static readonly getIns = single(() => new HappySpace5Man('HappySpace5'))

  show({ gameId }: Row<'DONGTAIFUDI_BASE'>, _level: number): void {
    this.reqMapLevelAll(gameId)
    // another map may lie below the list from which this one was chosen
    this.closeUI()
    this.openUI()
  }

  /** Asks for all strongholds of a domain. */
  reqMapLevelAll(gameId: number): void {
    // The request names only the lowest and the highest id, 301 and 310 for the third domain. The
    // domain needs at least one row, as Math.min of nothing is Infinity.
    const ids = TplMan.getTplInfo(TplName.DONGTAIFUDI_BASE, null, { gameId })!.map(({ id }) => id)
    this.sendMsg(DongTianFuDiMsg.MAP_DATA_REFRESH_REQ, { from: Math.min(...ids), to: Math.max(...ids) })
  }

  protected override hears(): Hears {
    // nobody holds one yet
    return { [DongTianFuDiMsg.MAP_DATA_REFRESH_REC]: () => {} }
  }

  protected override taps(): Taps<'HappySpace5'> {
    return {
      btnHelp: () => ExplainTipsMan.showById(RULES),
      btnTop: () => Managers.dongTianFuDiMainMan.openUI(),
      btnReport: () => HappySpace7Man.getIns().openUI(),
      btnBuy: () => {},
    }
  }

  protected override initUI() {
    this.setLayer(0, 1, 2, 0)
    // The boxes are named from 1 on, not from 0. Odd ones such as box1 open HappySpace3Man, even
    // ones such as box2 open HappySpace2Man.
    for (let k = 1; k <= strongholds.length; k++) {
      const popup = k % 2 ? HappySpace3Man : HappySpace2Man
      this._ui.contentBox.getChildByName(`box${k}`)!.on('click', this, () => popup.getIns().openUI())
    }
  }
}
