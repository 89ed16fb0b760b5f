import { clock, type Sprite, stage, type TapEvent } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { DataMan } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { MasterMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { PulseAni } from '../common/PulseAni'
import { Managers } from '../Managers'
import { type Area, areaOf, findControl, isWithinReach } from './control'

type Step = Row<'GUIDE'>

/** The kind of step that only says something: a tap on the words leads on. */
const TALK = 2
/** Where the notebook remembers the last step that is done. */
const PLACE = 'guide'
/** How often it looks where the control is, which may come, go and move. */
const PACE = 150
/** Px from the screen's lower edge to the assistant's words, unless the control is there. */
const TIP_BOTTOM = 150
/** Px from the screen's right edge to the skip button: there screens have their close button. */
const SKIP_RIGHT = 92
/** Her size against that of her picture, and what her panel needs besides the words. */
const ASSISTANT = 0.55,
  PANEL = 96
/** Px between the control and the ring round it. */
const RING = 10
/** Px between the control and its bubble, where the pointer stands, and around both. */
const POINTER = 24,
  GAP = 12

/**
 * Leads new players through their first steps. A step shows while its control is within reach, and forces nobody:
 * whoever goes elsewhere is left alone, and whoever comes to the screen of a later step of the group goes on there.
 */
export class GuideMan extends BaseMan<'Guide'> {
  /** What is still to be done, the present step first. */
  private steps: Step[] = []
  private openScreens = new Set<string>()
  /** The screen whose closing the present step waits for has closed. */
  private hasClosed = false
  private begun?: Step
  /** What the bubble points at. */
  private area?: Area

  constructor() {
    super('Guide')
  }

  /** Whether a new player is still at his first steps. */
  get isLeading(): boolean {
    return this.steps.length > 0
  }

  protected override hears(): Hears {
    return {
      [MasterMsg.INIT_COMPLETE_REC]: () => this.start(),
      [GameCmd.OPEN_UI]: ({ uiName }) => this.screenOpened(uiName),
      [GameCmd.CLOSE_UI]: ({ uiName }) => {
        this.openScreens.delete(uiName)
        if (this.steps[0]?.closeUIName === uiName) this.hasClosed = true
      },
    }
  }

  protected override initUI() {
    this.setLayer(2, 2)
    PulseAni.start(this._ui.imgRing)
  }

  protected override afterOpen() {
    stage.on('click', this, this.tapped)
  }

  protected override afterClose() {
    stage.off('click', this, this.tapped)
  }

  protected override taps(): Taps<'Guide'> {
    return {
      btnSkip: () => this.finish(this.steps.at(-1)!),
      boxTip: () => this.steps[0].type === TALK && this.finish(this.steps[0]),
    }
  }

  /**
   * Whoever comes back in the middle of a group is led there again, from the last step that can begin where he is.
   * Of what he has done only the way there is repeated.
   */
  private start() {
    const steps = TplMan.getTplInfo(TplName.GUIDE) ?? [],
      next = steps.findIndex(({ id }) => id > this.done)
    if (!this.data.masterCreated) return
    const from = steps.findLastIndex((step, i) => i <= next && step.group === steps[next].group && this.isDue(step)),
      way = steps.slice(from < 0 ? next : from, next).filter(step => step.openUIName !== steps[steps.indexOf(step) + 1].openUIName)
    this.steps = next < 0 ? [] : [...way, ...steps.slice(next)]
    if (this.steps.length) clock.loop(PACE, this, this.lead)
  }

  /** The last step that was ever done. */
  private get done(): number {
    return this.data.master.readNoteBook(PLACE) ?? 0
  }

  /** Whether the screens are as the step wants them; one that waits for no screen follows the one before it. */
  private isDue({ openUIName, closeUIName }: Step): boolean {
    return closeUIName ? this.hasClosed : !openUIName || this.openScreens.has(openUIName)
  }

  private screenOpened(name: string) {
    this.openScreens.add(name)
    const next = this.steps.findIndex(({ group, openUIName }) => group === this.steps[0].group && openUIName === name)
    if (next > 0) this.finish(this.steps[next - 1])
  }

  /** Looks for the present step's control and points at it. A step whose control is missing is over. */
  private lead() {
    const [step] = this.steps,
      { targetPanel, targetComponent, targetRect } = step
    if (!this.isDue(step)) return this.closeUI()
    if (step !== this.begun) this.begin(step)
    const control = findControl(targetPanel, targetComponent)
    if (!control) return this.finish(step)
    const area = areaOf(control, targetRect)
    if (this.isWithinReach(control, area)) this.show(step, area)
    else this.closeUI()
  }

  /** What only the guide itself lies over is within reach: it makes room. */
  private isWithinReach(control: Sprite, area: Area): boolean {
    this.createUI()
    this._ui.mouseEnabled = false
    const answer = isWithinReach(control, area)
    this._ui.mouseEnabled = undefined
    return answer
  }

  private begin(step: Step) {
    this.begun = step
    if (step.cityScroll) Managers.mainCityMan.uiView.scroller?.tweenTo(step.cityScroll)
  }

  /** The steps up to this one are done, for good. */
  private finish(last: Step) {
    this.steps = this.steps.slice(this.steps.indexOf(last) + 1)
    this.area = undefined
    this.hasClosed = false
    if (last.id > this.done) this.data.master.writeNoteBook(PLACE, last.id)
    this.closeUI()
    if (this.isLeading) return
    clock.clear(this, this.lead)
    DataMan.dataChanged()
  }

  /** Somebody has heard the click before: if that led to a later step, nothing is pointed at any more. */
  private tapped({ stageX, stageY }: TapEvent) {
    const { x, y, width, height } = this.area ?? { x: 0, y: 0, width: 0, height: 0 }
    if (stageX >= x && stageY >= y && stageX < x + width && stageY < y + height) this.finish(this.steps[0])
  }

  private show({ type, descTip, descBubble }: Step, area: Area) {
    if (!this.isOpen) this.openUI()
    const { labTip, labBubble, boxBubble, boxTip, imgArrow, imgRing } = this._ui
    labTip.text = descTip
    boxTip.height = labTip.textHeight + PANEL
    labBubble.text = descBubble
    imgArrow.visible = type === TALK
    boxBubble.visible = imgRing.visible = type !== TALK
    boxTip.bottom = TIP_BOTTOM
    this.area = type === TALK ? undefined : area
    if (this.area) this.pointAt({ ...area, ...this._ui.stageToLocal(area.x, area.y) })
  }

  /** The bubble stands above the control, or below where there is no room. */
  private pointAt(area: Area) {
    const { boxBubble, imgCorner, imgRing } = this._ui,
      middle = area.x + area.width / 2,
      half = boxBubble.width / 2,
      room = boxBubble.height + POINTER,
      above = area.y > room + GAP,
      y = above ? area.y - room : area.y + area.height + POINTER
    imgRing.size(area.width + RING * 2, area.height + RING * 2).pos(area.x - RING, area.y - RING)
    boxBubble.pos(Math.min(Math.max(middle, half + GAP), this._ui.width - half - GAP), y)
    imgCorner.pos(half + middle - boxBubble.x, above ? boxBubble.height - 10 : 4).scale(1, above ? 1 : -1)
    this.makeRoom(area, above ? y : area.y, above ? area.y + area.height : y + boxBubble.height)
  }

  /** Assistant and skip button step aside for the control and its bubble, which reach from `top` to `bottom`. */
  private makeRoom({ x, width }: Area, top: number, bottom: number) {
    const { boxTip, boxBubble, imgAssistant, btnSkip } = this._ui,
      tipTop = this._ui.height - TIP_BOTTOM - boxTip.height,
      side = x + width / 2 < this._ui.width / 2 ? 1 : -1,
      reach = Math.max(x + width, boxBubble.x + boxBubble.width / 2),
      isInTheWay = top < btnSkip.y + btnSkip.height && reach > this._ui.width - SKIP_RIGHT - btnSkip.width
    if (bottom > tipTop && top < tipTop + boxTip.height) boxTip.bottom = this._ui.height - top + GAP
    // she holds her lantern out over the screen's edge
    imgAssistant.scale(side * ASSISTANT, ASSISTANT).x = boxTip.width / 2 + (side * (boxTip.width - imgAssistant.width * ASSISTANT)) / 2
    btnSkip.right = isInTheWay ? this._ui.width - btnSkip.width - GAP : SKIP_RIGHT
  }
}
