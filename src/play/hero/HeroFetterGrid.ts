/*
 * Fills a slot with the deputy that serves a hero, or with a sign of who may come there. The table
 * row for the hero and the position decides the required star and whether a camp or a single hero
 * is wanted.
 */
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { ItemGrid } from '../common/grid/ItemGrid'
import { HeroSlot } from './HeroSlot'
import { HeroUtil } from './HeroUtil'
import { HeroyokeMan } from './HeroyokeMan'

/** A slot for a deputy. While it is empty it shows whom it takes: anybody of a camp, or one given hero. */
export class HeroFetterGrid extends HeroSlot<HeroData> {
  /**
   * The hero holds only the id of its deputy; the deputy itself comes from the bag.
   */
  protected override get worn(): HeroData | undefined {
    const { heroIdHex } = this.dataSource.heroData.fetterDic[this.dataSource.pos] ?? {}
    return GameData.getIns().bag.hero.getItem(heroIdHex)
  }

  protected override get hasBetter(): boolean {
    return !!this.row && HeroUtil.canFetterOnOne(this.dataSource.heroData, this.row)
  }

  /**
   * A row that asks for star 6 locks the slot of a hero with 5. Without a row nothing is reported
   * as lacking.
   */
  protected override get lacks(): string[] {
    const { row } = this
    return row && this.dataSource.heroData.baseTpl.star < row.star ? [`${row.star}星解锁`] : []
  }

  /**
   * At most one of the two pictures shows, and none once a deputy is there. `row.value` is a camp
   * for type 1 and otherwise a `protoId`. The camp sign also waits until the star is reached, the
   * head doesn't.
   */
  protected override fill(): void {
    const { row, worn } = this,
      camp = !worn && row?.type === 1 && !this.lacks.length,
      hero = !worn && !!row && row.type !== 1
    super.fill()
    this.set('imgCamp', { visible: camp, skin: camp ? ResMan.getUrl(ResType.IMAGE_BASEUI, `camp${row.value}.png`) : '' })
    this.set('imgSkin', { visible: hero, skin: hero ? headOf(row.value) : '' })
  }

  protected override lead(): void {
    HeroyokeMan.getIns().show(this.dataSource.pos, this.dataSource.heroData)
  }

  private get row(): Row<'HERO_FETTERS'> | undefined {
    return HeroUtil.getFetterTpl(this.dataSource.heroData, this.dataSource.pos)
  }
}

/**
 * Several rows may share a `protoId`; the first one lends its icon.
 */
function headOf(protoId: number): string {
  const [first] = TplMan.getTplInfo(TplName.HERO, null, { protoId }) ?? []
  return first ? ResMan.getUrl(ResType.IMAGE_ICON, ItemGrid.getIconId(ItemType.HERO, first)) : ''
}
