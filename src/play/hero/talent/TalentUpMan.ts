/*
 * Compares a talent with its next level and sends the requests to raise or forget it. The talent
 * is looked up in the bag at each drawing, so the popup follows the server's answers and closes by
 * itself once the slot is empty or the hero is gone. At the last level just forgetting remains.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import type { HeroData } from '../../../frame/data/HeroData'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TalentMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { holdChanged } from '../../common/holdBack'
import { MsgBoxMan } from '../../common/MsgBoxMan'

/** Raises a talent, or lets the hero forget it. */
export class TalentUpMan extends PopupMan<'TalentUp'> {
  static readonly getIns = single(() => new TalentUpMan('TalentUp'))
  private pos = 0
  private hero!: HeroData

  show(pos: number, hero: HeroData): void {
    Object.assign(this, { pos, hero })
    this.openUI()
  }

  override draw() {
    const { _ui: ui, talent } = this
    if (!talent) return this.closeUI()
    const next = TplMan.getTplInfo(TplName.HERO_TALENT, talent.nextId)
    ui.boxCur.dataSource = { tid: talent.id }
    // Without a next level the box moves to the middle: in a width of 600, a box of 200 would
    // start at 200.
    ui.boxCur.x = next ? 40 : (ui.width - ui.boxCur.width) / 2
    ui.boxUp.visible = ui.btnUp.visible = !!next
    ui.labMax.visible = !next
    ui.btnForget.x = next ? 214 : ui.width / 2
    // Keyed by the talent's id, so a raised talent counts as a change and a mere redraw doesn't.
    // It stands before the return below because forgetting is possible at the last level too.
    holdChanged(talent.id, ui.btnUp, ui.btnForget)
    if (!next) return
    ui.boxNext.dataSource = { tid: next.id }
    ui.listCost.array = next.learnCost.split('#')
  }

  protected override taps(): Taps<'TalentUp'> {
    return { btnUp: () => this.sendAlone(TalentMsg.UP_REQ, this.slot), btnForget: () => this.forget() }
  }

  private forget() {
    // the level that is being paid would go too
    if (this.isUnderWay(TalentMsg.UP_REQ)) return
    // A function, not a text, so that it can be asked again: it names the talent of that moment
    // and gives undefined once there is none.
    const question = () => this.talent && `确定遗忘${this.talent.name}吗？将返还${StrUtil.getHtmlByItemStr(this.talent.forgetReturn)}`
    MsgBoxMan.confirm(question, () => this.sendMsg(TalentMsg.FORGET_REQ, this.slot))
  }

  /** What the hero knows there, while the player still has it. */
  private get talent() {
    // A gap anywhere in this chain gives undefined, which the drawing takes as its sign to close.
    return this.data.bag.hero.getItem(this.hero.idHex)?.talentDic[this.pos]?.tpl
  }

  private get slot() {
    return { heroIdHex: this.hero.idHex!, pos: this.pos }
  }
}
