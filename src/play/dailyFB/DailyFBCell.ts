/*
 * Draws one level of a daily dungeon and hands taps to the dungeons' manager. The state from
 * DailyFBData decides which of the three buttons shows, which prizes are listed and whether a
 * sweep has a price. The player's own level and power only choose the words on a locked one.
 */
import type { List, Sprite } from '../../engine'
import { QualityType } from '../../frame/def/QualityType'
import { GameData } from '../../frame/GameData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { DailyFBData } from './DailyFBData'

/**
 * Two of the values that DailyFBData.stateOf returns; PAID is a cleared level without free plays
 * left.
 */
const LOCKED = 0,
  PAID = 3
/** Where the price stands beside its picture, and alone. */
const BESIDE = 22

/** A level of a daily dungeon, with the one thing that can be done there. */
export class DailyFBCell extends BaseCell<Row<'DAILYFB'>> {
  override built(): void {
    const { dailyFBMan } = Managers
    // The button of a locked level asks for a fight as well, which brings up the reason for the
    // refusal. The row is read at the tap, so the handler follows whatever row the cell holds
    // then.
    for (const button of ['btnFight', 'btnNoOpen'])
      this.part(button)!.on('click', this, () => dailyFBMan.fightFB(this.dataSource.type, this.dataSource.level))
    this.part('btnMopUp')!.on('click', this, () => dailyFBMan.mopUpFB(this.dataSource.type, this.dataSource.level))
  }

  protected override fill(row: Row<'DAILYFB'>): void {
    // Cleared levels have the odd states 1 and 3; 0, 2 and 4 are not cleared.
    const { type, level, name, hardType, firstPrize, mopUpPrize, openLevel, openPower } = row,
      { master } = GameData.getIns(),
      state = DailyFBData.stateOf(row),
      isCleared = state % 2 === 1,
      isLocked = state === LOCKED
    this.set('levelName', {
      text: name,
      color: QualityType.getRewardTaskColor(hardType),
      strokeColor: QualityType.getRewardTaskStrokeColor(hardType),
    })
    this.set('hardLevelImg', { skin: ResMan.getUrl(ResType.IMAGE, `daily/tab_${hardType - 1}.png`) })
    // A level that is too low is named on the button. Missing power is told by openTip, which can
    // show at the same time.
    this.set('btnNoOpen', { visible: isLocked, gray: true, label: master.level < openLevel ? `${openLevel}级开启` : '未开启' })
    this.set('openTip', { visible: isLocked && master.cp < openPower, text: `战力${openPower}开启` })
    this.set('btnFight', { visible: !isLocked && !isCleared })
    this.set('btnMopUp', { visible: isCleared })
    // State 1 still has free sweeps, so it passes an empty price.
    if (isCleared) this.showPrice(state === PAID ? row.mopUpPrice : '')
    this.part<List>('prizeList')!.array = ItemUtil.splitStr2Arr(isCleared ? mopUpPrize : firstPrize)
    this.set('recommendTag', { visible: !isLocked && level === DailyFBData.recommended(type) })
  }

  private showPrice(price: string) {
    const grid = this.part<Sprite>('moneyGrid')!
    grid.visible = !!price
    if (price) GridFactory.addWealthGridByInfo(ItemUtil.parseItemStr(price), grid)
    holdChanged(!!price, this.part('btnMopUp')!)
    // A price of 50 gives 50扫荡 beside the picture; an empty one leaves 扫荡 alone at x 0.
    this.set('moneyLab', { text: `${price && ItemUtil.parseItemStr(price).num}扫荡`, x: price ? BESIDE : 0 })
  }
}
