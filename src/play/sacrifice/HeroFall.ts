import type { Label, List, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import type { MoneyCell } from '../common/cell/MoneyCell'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { StarUtil } from '../common/StarUtil'
import { HeroStage } from '../hero/HeroStage'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { falls, Heroback1 } from './Heroback1'
import { Heroback2 } from './Heroback2'

interface Parts {
  /** The figure, its name, and the stars and levels now and afterwards. */
  stage: ConstructorParameters<typeof HeroStage>[0]
  stars: Sprite
  levels: readonly [now: Label, later: Label]
  /** Stands there without a hero. */
  add: Sprite
  /** What is hidden meanwhile. */
  ofHero: readonly Sprite[]
  returns: List<Item>
  cost: MoneyCell
  /** Shows while that is short. */
  more?: Sprite
}

/** A place on which a hero falls back to fewer stars, on the ordinary way or on that of the event. */
export class HeroFall {
  private readonly stage: HeroStage
  private idHex = ''

  constructor(
    private readonly ui: Parts,
    private readonly type: 0 | 1,
  ) {
    this.stage = new HeroStage(ui.stage)
  }

  /** What it costs now. */
  get price() {
    return ItemUtil.parseItemStr(falls[this.type].costOf(this.hero?.idHex ?? ''))
  }

  show(): void {
    const { ui, idHex, hero, price } = this,
      star = falls[this.type].star(),
      [target] = (hero && TplMan.getTplInfo(TplName.HERO, null, { protoId: hero.baseTpl.protoId, star })) || [],
      [now, later] = ui.levels
    ui.add.visible = !hero
    for (const part of ui.ofHero) part.visible = !!hero
    ui.returns.array = hero ? Heroback1.getIns().getBackPropList(idHex, star) : []
    ui.cost.dataSource = MoneyCellData.getTypeData(price, true)
    ui.more?.apply({ visible: ItemUtil.getNumByType(price.type, price.tid) < price.num })
    now.text = hero ? `LV.${hero.level}` : ''
    later.text = hero ? `LV.${Math.min(hero.level, target?.maxLevel ?? hero.level)}` : ''
    if (!hero) return
    this.stage.show(hero, 34)
    StarUtil.addStars(star, ui.stars, 34)
  }

  choose(): void {
    const { from, to } = falls[this.type]
    Heroback2.getIns().show(this.idHex, from, to, idHex => {
      this.idHex = idHex
      this.show()
    })
  }

  goBack(): void {
    if (this.hero) Heroback1.getIns().show(this.idHex, this.type)
    else Managers.noticeMan.showNotice('请选择一个英雄')
  }

  getMore(): void {
    const { tid, type } = this.price
    PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
  }

  /** The chosen hero, until he has fallen, or risen too high. */
  private get hero() {
    const { from, to } = falls[this.type],
      hero = GameData.getIns().bag.hero.getItem(this.idHex)
    return hero && from <= hero.baseTpl.star && hero.baseTpl.star <= to ? hero : undefined
  }
}
