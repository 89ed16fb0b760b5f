import type { Label } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { AttrType } from '../../frame/util/AttrType'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { type EquipChoice, HeroEquipOnMan } from './HeroEquipOnMan'

/** Px between the attribute of a piece and that of its camp mark. */
const GAP = 5
/** Of a mark for another camp. */
const PALE = '#665e58'

/** A piece of equipment with its worth to a hero, and a button that puts it on or takes it off. */
export class HeroEquipOnCell extends BaseCell<EquipChoice> {
  override built(): void {
    for (const button of ['btnOn', 'btnOff']) this.part(button)!.on('click', this, () => HeroEquipOnMan.getIns().choose(this.dataSource))
  }

  protected override fill({ equip, heroData, totalCP, dot, cur = false }: EquipChoice): void {
    const { baseAttr = { type: 0, value: 0 }, baseTpl, campMark } = equip,
      baseValue = this.part<Label>('baseValue')!,
      [bonus] = campMark ? AttrType.splitStr2Arr(baseTpl.campMarkAttr) : []
    GridFactory.addItemGrid(equip, this.part('boxCtn')!).mouseEnabled = false
    this.set('labName', { text: baseTpl.name })
    this.set('labCP', { text: `评分:${Math.floor(totalCP)}` })
    this.set('imgType', { skin: AttrType.toSkin(baseAttr.type) })
    this.set('baseType', { text: `${AttrType.toName(baseAttr.type)}:` })
    baseValue.text = AttrType.toStr(baseAttr.type, baseAttr.value)
    this.set('campValue', {
      visible: !!bonus,
      text: bonus && `+${AttrType.toStr(bonus.type, bonus.value)}`,
      x: baseValue.x + baseValue.textWidth + GAP,
      color: campMark === heroData.baseTpl.camp ? ColorDef.QUALITY_GREEN : PALE,
    })
    this.set('btnOn', { visible: !cur })
    this.set('btnOff', { visible: cur })
    this.set('imgDot', { visible: dot })
  }
}
