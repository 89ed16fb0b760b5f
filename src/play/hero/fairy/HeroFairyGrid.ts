/*
 * Shows one fairy position of a hero, answering from two sources: the hero's fairyDic says what is
 * worn, and the FAIRY_POSTION row for the position says which level and stars it asks for. From
 * there a worn fairy leads to its details and an empty slot to the popup that chooses one.
 */
import { TplMan } from '../../../frame/tpl/TplMan'
import type { Fairy } from '../../../frame/data/Bag'
import { type Row, TplName } from '../../../protocol/tables'
import { FairyDetailMan } from '../../fairy/FairyDetailMan'
import { HeroSlot } from '../HeroSlot'
import { HeroUtil } from '../HeroUtil'
import { HeroFairyOnMan } from './HeroFairyOnMan'

/** A slot for a fairy: it asks for a level and for stars. */
export class HeroFairyGrid extends HeroSlot<Fairy> {
  protected override get worn(): Fairy | undefined {
    return this.dataSource.heroData.fairyDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return HeroUtil.canFairyOnOne(this.dataSource.heroData, this.row)
  }

  protected override get lacks(): string[] {
    const { level, baseTpl } = this.dataSource.heroData,
      { heroLevel, heroStar } = this.row
    // A condition that is met leaves an empty text, which the filter drops. At level 40, a slot
    // for level 60 gives "60级解锁"; an empty list means nothing is lacking.
    return [level < heroLevel ? `${heroLevel}级解锁` : '', baseTpl.star < heroStar ? `${heroStar}星解锁` : ''].filter(Boolean)
  }

  protected override lead(worn?: Fairy): void {
    const { pos, heroData } = this.dataSource
    if (worn) FairyDetailMan.getIns().show(worn, 1, heroData, pos)
    else HeroFairyOnMan.getIns().show(pos, heroData.idHex!)
  }

  protected override groundOf(quality: number): string {
    return `img/grid/bg_fairy${quality}.png`
  }

  private get row(): Row<'FAIRY_POSTION'> {
    // The position must have a row, as both checks above read it without a test for undefined.
    return TplMan.getTplInfo(TplName.FAIRY_POSTION, this.dataSource.pos)!
  }
}
