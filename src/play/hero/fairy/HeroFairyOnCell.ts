/*
 * Draws one entry of the fairy chooser from a FairyChoice and passes a click on its button back to
 * HeroFairyOnMan, which knows the hero and the slot.
 */
import type { HtmlText, List } from '../../../engine'
import { QualityType } from '../../../frame/def/QualityType'
import type { Attr } from '../../../frame/util/AttrType'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { FairyUtil } from '../../fairy/FairyUtil'
import { type FairyChoice, HeroFairyOnMan } from './HeroFairyOnMan'

/** A fairy that a hero could wear. */
export class HeroFairyOnCell extends BaseCell<FairyChoice> {
  override built(): void {
    // The fairy is read at the click, not when the cell is built, so a cell that has been filled
    // again sends the one it shows now.
    this.part('btnSelect')!.on('click', this, () => HeroFairyOnMan.getIns().fairyOn(this.dataSource.item._idHex))
  }

  protected override fill({ item, isDot }: FairyChoice): void {
    const { name, quality, level, skillId } = item.baseTpl
    GridFactory.addItemGrid(item, this.part('boxCtn')!).mouseEnabled = false
    this.set('labName', { text: `${name} ${level}星`, color: QualityType.toColor(quality) })
    this.part<HtmlText>('labHero')!.innerHTML = FairyUtil.getFairyHeroTip(item)
    this.set('labCP', { text: `评分:${FairyUtil.getFairyCp(item)}` })
    this.part<List<Attr>>('listAttr')!.array = FairyUtil.getBaseAttr(item).slice(0, 2)
    // A fairy without a skill gets an empty list, not an entry for skill 0.
    this.part<List<number>>('listSkill')!.array = skillId ? [skillId] : []
    this.set('imgDot', { visible: isDot })
  }
}
