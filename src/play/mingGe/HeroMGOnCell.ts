/*
 * Shows one soul with its attributes, skill and random attributes, next to a button that puts it
 * on or takes it off. The entry carries the hero and the slot along with the soul, so the cell can
 * send the message without asking the popup. `cur` alone decides which of the two messages it is.
 */
import type { List } from '../../engine'
import type { MingGe } from '../../frame/data/Bag'
import { ColorDef } from '../../frame/def/ColorDef'
import { LogicModule } from '../../frame/LogicModule'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { HeroMsg, type Slot } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { SkillTipsMan } from '../skill/SkillTipsMan'
import { MingGeUtil } from './MingGeUtil'

/** Where the skill stands: in place of attributes, or beside them. */
const FIRST = 204,
  BESIDE = 350

interface Choice extends Slot {
  mingGe: MingGe
  /** Whether the hero wears it. */
  cur: boolean
}

/** A soul that a hero could wear, or wears, with a button for that. */
export class HeroMGOnCell extends BaseCell<Choice> {
  override built(): void {
    this.part('btnHandle')!.on('click', this, this.handle)
    // The soul is taken from `dataSource` at the tap, so one listener serves whatever soul the
    // cell holds by then.
    this.part('labSkill')!.on('click', this, () => SkillTipsMan.show({ tid: MingGeUtil.getSkill(this.dataSource.mingGe).tid }))
  }

  protected override fill({ mingGe: soul }: Choice): void {
    // A base soul never asks for a skill; the empty `attr` only fills the gap, as its attributes
    // come from `getBaseAttr`. Random ids are looked up one by one, each wrapped as if it lay in
    // place 1, and an id without an attribute is left out instead of leaving a hole.
    const isBase = MingGeUtil.isBase(soul),
      { attr, baseTpl } = isBase ? { attr: '', baseTpl: undefined } : MingGeUtil.getSkill(soul),
      attrs = isBase ? MingGeUtil.getBaseAttr(soul) : AttrType.splitStr2Arr(attr),
      random = Object.values(soul.randomAttrs ?? {}).flatMap(id => MingGeUtil.getRandomAttr({ randomAttrs: { 1: id } })[0] ?? [])
    GridFactory.addItemGrid(soul, this.part('boxCtn')!).mouseEnabled = false
    this.set('labName', { text: MingGeUtil.getName(soul) })
    this.set('labType', { text: attrs.length ? '基础' : '技能' })
    this.part<List<Attr>>('baseAttr')!.array = attrs
    // Moves with the attributes: at 350 if there are some, at 204 if there are none. The colour
    // counts from 0 and the quality from 1, so quality 4 asks for skill level 3.
    this.set('labSkill', {
      visible: !isBase,
      text: `[${baseTpl?.name}]`,
      color: ColorDef.getSkillLevel(soul.baseTpl.quality - 1),
      x: attrs.length ? BESIDE : FIRST,
    })
    this.set('labRandom', { visible: soul.qualityTpl.randomAttrNum > 0 })
    this.part<List<Attr>>('randomAttr')!.array = random
  }

  private handle() {
    const { heroIdHex, pos, cur, mingGe } = this.dataSource
    // what is about to be put on would be taken off
    if (LogicModule.isUnderWay(HeroMsg.MING_GE_TAKE_ON_REQ, HeroMsg.MING_GE_TAKE_OFF_REQ)) return
    // Taking off needs only the slot, putting on also the id of the soul.
    if (cur) LogicModule.sendMsg(HeroMsg.MING_GE_TAKE_OFF_REQ, { heroIdHex, pos })
    else LogicModule.sendMsg(HeroMsg.MING_GE_TAKE_ON_REQ, { heroIdHex, pos, birthChartIdHex: mingGe._idHex })
  }
}
