/*
 * Shows one profession's star chart at a time and asks the server to light its next star. The tab
 * gives the profession, and the constellation on view is the player's choice or else follows from
 * the number of lights. Answers go into PalaceStarStore, from which draw reads everything anew; a
 * tap changes only the choice and sends the request, so a star shows as lit only after the answer.
 */
import type { Image } from '../../../engine'
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { Screens } from '../../../frame/Screens'
import { type Bodies, PalaceMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { EffectUtil } from '../../common/EffectUtil'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import { CONSTELLATIONS, PalaceStarStore, STARS } from './PalaceStarStore'

/** The explanation text. */
const RULES = 901
const JOBS = [1, 2, 3, 4] as const,
  places = [1, 2, 3, 4, 5, 6, 7] as const
/** The beast in whose sky the constellations of a profession stand. */
const skies = ['long', 'hu', 'zhuque', 'xuanwu']

/** The star charts: each star that is lit strengthens all heroes of a profession. */
export class PalaceStarMan extends BaseMan<'PalaceStars'> {
  /** The constellation that the player has chosen to look at. */
  private chosen?: number
  /**
   * Passed on as they are, which works because the store's functions don't use `this`.
   */
  getPalaceStarAttr = PalaceStarStore.getPalaceStarAttr
  getStarLevelObjForOther = PalaceStarStore.getStarLevelObjForOther

  constructor() {
    super('PalaceStars')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.MAZE)
  }

  protected override hears(): Hears {
    return {
      [PalaceMsg.PALACE_STAR_REC]: body => PalaceStarStore.setAll(body),
      // The store must have the new count first, since celebrate compares with `shown`, which is
      // computed from it.
      [PalaceMsg.PALACE_STAR_SINGLE_REC]: body => {
        PalaceStarStore.setOne(body)
        this.celebrate(body)
      },
    }
  }

  protected override taps(): Taps<'PalaceStars'> {
    return {
      btnAdd: () => {
        // Drops the player's choice, so that the constellation of the star being bought is on
        // view.
        this.look()
        this.sendAlone(PalaceMsg.PALACE_STAR_LIGHT_REQ, { job: this.job })
      },
      btnTip: () => ExplainTipsMan.showById(RULES),
    }
  }

  override draw() {
    const { _ui: ui, job, shown } = this,
      row = PalaceStarStore.getRow(job, shown),
      next = PalaceStarStore.getNext(job)
    ui.backImage.skin = `common/Palace_${skies[job - 1]}.png`
    for (const n of places) ui[`starContent${n}`].visible = n === shown
    // With 13 lights, constellation 2 has 3 lit stars, so the images 0 to 2 show.
    for (let i = 0; i < STARS; i++) this.lightOf(shown, i).visible = i < PalaceStarStore.getLitOf(job, shown)
    ui.plusNameTxt.text = `${row?.name ?? ''}加成：`
    ui.plusList.array = PalaceStarStore.getStarAttrs(job, shown).map(attr => ({ ...attr, gap: '+' }))
    // The id is built like the table key in getRow: profession 2, constellation 3 gives 2003. The
    // cell picks its picture by it.
    ui.list.array = places.map(n => ({
      id: job * 1000 + n,
      name: PalaceStarStore.getRow(job, n)?.name ?? '',
      lit: PalaceStarStore.getLitOf(job, n),
      isShown: n === shown,
    }))
    // Sums the whole chart, while plusList above holds the shown constellation alone, its unlit
    // stars included.
    ui.skillAttrList.array = PalaceStarStore.getTotal(job).map(attr => ({ ...attr, gap: '+' }))
    ui.labNone.visible = !PalaceStarStore.getLights(job)
    for (const [cell, cost] of [[ui.cost1, next?.cost1] as const, [ui.cost2, next?.cost2] as const]) {
      cell.visible = !!cost
      if (cost) cell.dataSource = MoneyCellData.getStrTypeData(cost, true)
    }
    ui.btnAdd.visible = !!next
    ui.noLevelUp.visible = !next
    // Covers all four charts, not just the open one. Dots count from 0, professions from 1; the
    // cast only satisfies the type of the key.
    for (const job of JOBS) ui[`tabDot${(job - 1) as 0}`].visible = PalaceStarStore.canLight(job)
  }

  protected override initUI() {
    const { tabType, list } = this._ui
    this.setLayer(0, 1, 0, 2)
    // A choice belongs to the chart it was made in, so another tab starts at its own next star.
    tabType.selectHandler = () => this.look()
    // The list counts from 0, constellations from 1.
    list.clickHandler = (_, index) => this.look(index + 1)
  }

  protected override afterOpen() {
    // The manager outlives its window, so a choice from the last visit has to be cleared.
    this.chosen = undefined
    this.sendMsg(PalaceMsg.PALACE_STAR_REQ)
  }

  private get job(): number {
    return this._ui.tabType.selectedIndex + 1
  }

  /** Else the constellation of the next star. */
  private get shown(): number {
    // 26 lights give 1 + 2 = 3. A full chart of 70 would give 8, which the limit brings back to 7.
    return this.chosen ?? Math.min(CONSTELLATIONS, 1 + Math.floor(PalaceStarStore.getLights(this.job) / STARS))
  }

  private lightOf(constellation: number, star: number): Image {
    return this._ui[`starContent${constellation as 1}`].getChildByName<Image>(`starLight${star}`)!
  }

  private look(constellation?: number) {
    this.chosen = constellation
    Screens.drawLater(this)
  }

  /** The new star flares up where it shows: the next constellation may have come. */
  private celebrate({ job, lights }: Bodies['32.4']) {
    // The answer can arrive when the window is closed or another tab is open, and then there is no
    // star here to flare.
    if (!this.isOpen || job !== this.job) return
    // The 11th light is star 0 of constellation 2. The 10th is star 9 of constellation 1, but the
    // view has then moved on to 2, so it flares only if the player has chosen 1.
    const constellation = Math.ceil(lights / STARS),
      { x, y } = this.lightOf(constellation, (lights - 1) % STARS)
    if (constellation === this.shown) EffectUtil.showEffect('UI/shengli_1', this._ui.backBox, x, y)
  }
}
