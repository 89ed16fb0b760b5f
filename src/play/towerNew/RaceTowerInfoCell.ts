/*
 * Draws one floor of any of the six towers and passes its clicks on to TowerDetailMan. The state
 * in the entry decides nearly everything: a cleared floor offers the sweep, the next one the fight
 * with its enemies on view, a locked one no button. The button acts at once, without the popup,
 * while a click on the level info opens it.
 */
import type { Button, List } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { ink } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { holdChanged } from '../common/holdBack'
import { HeroUtil } from '../hero/HeroUtil'
import { sweepFace } from '../tower/sweepFace'
import { TowerData } from '../tower/TowerData'
import { TowerDetailMan } from '../tower/TowerDetailMan'
import type { FloorEntry } from '../tower/TowerFloorList'
import { clearedGrounds, grounds, plates } from './looks'
import type { TowerEnemy } from './RaceTowerRoleCell'

export interface TowerFloorEntry {
  data: FloorEntry
  /** Cleared, next or locked. */
  isShowType: 0 | 1 | 2
  /**
   * The tower, 0 for the common one and 1 to 5 for the camps. It also picks the pictures.
   */
  curType: number
}

const WIDTH = 200,
  PRICE_X = 18

/** A floor of a tower: who guards it, and one button, for the fight or the sweep. */
export class RaceTowerInfoCell extends BaseCell<TowerFloorEntry> {
  override built(): void {
    this.part('battleBtn')!.on('click', this, () => this.press())
    this.part('levelInfo')!.on('click', this, () => this.tell())
  }

  /**
   * An unknown battle id yields an empty string to parse instead of an error.
   */
  static getFightHeroList(battleId: number): TowerEnemy['hero'][] {
    return HeroUtil.getHeroListByStr(TplMan.getTplInfo(TplName.SIDE_INSTANCE, battleId)?.heros ?? '')
  }

  protected override fill({ data: { tpl }, isShowType, curType }: TowerFloorEntry): void {
    // With no free sweep left, 2 to buy and a price of 50, the button reads "50扫荡" beside the
    // price icon. All camps share one count of sweeps, so only curType > 0 matters here.
    const isCleared = isShowType === 0,
      face = isCleared ? sweepFace(TowerData.triesOf(curType > 0)) : { price: false, text: '挑战', gray: false },
      enemies = isCleared ? [] : RaceTowerInfoCell.getFightHeroList(tpl.battleId)
    this.set('backImage', { skin: (isCleared ? clearedGrounds : grounds)[curType] })
    this.set('levelContent', { skin: plates[curType] })
    this.set('levelTxt', { text: `第${tpl.id}层` })
    this.set('blockImage', { visible: isShowType === 2 })
    this.part<Button>('battleBtn')!.apply({
      visible: isShowType !== 2,
      gray: face.gray,
      skin: `img/baseUI/${isCleared ? 'btn2' : 'btn1'}.png`,
    })
    this.set('imgM1', { visible: face.price })
    holdChanged(face.price, this.part('battleBtn')!)
    this.set('labM1', { text: face.text, color: isCleared ? ink.blue : ink.gold, x: face.price ? PRICE_X : 0, width: WIDTH })
    this.part<List<TowerEnemy>>('roleList')!.array = enemies.map(hero => ({ hero, isShowType, curType }))
  }

  private press() {
    const { data, isShowType, curType } = this.dataSource,
      man = TowerDetailMan.getIns()
    // Locked floors have their button hidden, so a nonzero state here means the next floor.
    if (isShowType) man.battleClick(data.tpl, curType)
    else man.sweepClick(data.tpl, curType)
  }

  private tell() {
    const { data, isShowType, curType } = this.dataSource
    // Only a locked floor passes false, which keeps the popup from offering the fight.
    TowerDetailMan.getIns().show(data.tpl, curType, isShowType < 2)
  }
}
