import { TplMan } from '../../../frame/tpl/TplMan'
import type { Item } from '../../../frame/util/TplQuery'
import { type Row, TplName } from '../../../protocol/tables'
import { HeroSlot } from '../HeroSlot'
import { HeroUtil } from '../HeroUtil'

/** A slot for a fairy: it asks for a level and for stars. */
export class HeroFairyGrid extends HeroSlot {
  protected override get worn(): Item | undefined {
    return this.dataSource.heroData.fairyDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return HeroUtil.canFairyOnOne(this.dataSource.heroData, this.row)
  }

  protected override get lacks(): string[] {
    const { level, baseTpl } = this.dataSource.heroData,
      { heroLevel, heroStar } = this.row
    return [level < heroLevel ? `${heroLevel}级解锁` : '', baseTpl.star < heroStar ? `${heroStar}星解锁` : ''].filter(Boolean)
  }

  protected override groundOf(quality: number): string {
    return `img/grid/bg_fairy${quality}.png`
  }

  private get row(): Row<'FAIRY_POSTION'> {
    return TplMan.getTplInfo(TplName.FAIRY_POSTION, this.dataSource.pos)!
  }
}
