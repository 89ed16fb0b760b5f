/*
 * Lets the player put two partners beside a plain rune and asks the server to break it through.
 * The popup holds only ids, and each draw looks up the rune and its partners again, so a partner
 * that has left the bag also leaves its place. Partners come from RuneTupoSelectMan, which answers
 * through a callback that redraws. When the rune is found with another tid, draw closes everything
 * and hands over to RuneDetailMan.
 */
import type { Sprite } from '../../engine'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { HeroMsg, ItemType, type Slot } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { askForRolls } from './askForRolls'
import { RuneDetailMan } from './RuneDetailMan'
import { RuneTupoSelectMan } from './RuneTupoSelectMan'
import { RuneTupoTipMan } from './RuneTupoTipMan'
import { RuneUtil } from './RuneUtil'

/** Breaks a rune through with two others: it becomes another one, and keeps its skills. */
export class RuneTuPoMan extends PopupMan<'RuneTuPo'> {
  static readonly getIns = single(() => new RuneTuPoMan('RuneTuPo'))
  private idHex = ''
  /**
   * Empty for a rune in the bag; otherwise it names the hero and the place where the rune is worn.
   */
  private slot: Partial<Slot> = {}
  /** The two secondary runes by their ids, empty where there is none yet. */
  private partners = ['', '']

  show(rune: OwnRune, pos?: number, hero?: HeroData): void {
    this.idHex = rune._idHex
    this.slot = hero ? { heroIdHex: hero.idHex, pos } : {}
    this.partners = ['', '']
    this.openUI()
  }

  /** Once it has become another rune, that one shows itself. */
  override draw() {
    const { _ui: ui, rune } = this
    // This also catches a rune that can't be found: leave then closes the popups and shows nothing
    // in their stead.
    if (rune?.tid !== RuneUtil.LAST_PLAIN_RUNE) return this.leave(rune)
    const free = RuneUtil.getPartners(rune),
      cost = TplMan.getGlobalValue(GlobalId.RUNE_TUPO_COST, 1)
    // what was chosen may be gone
    this.partners = this.partners.map(idHex => (free.some(({ _idHex }) => _idHex === idHex) ? idHex : ''))
    putInto(ui.boxMain, rune)
    for (const place of [0, 1] as const) {
      const chosen = free.find(({ _idHex }) => _idHex === this.partners[place])
      putInto(ui[`boxCtn${place}`], chosen)
      ui[`pro${place}`].visible = !chosen
      // With two free runes and one placed, the empty place has a dot as 2 > 1; with one free and
      // placed there is nothing left to offer, and no dot.
      ui[`dotSub${place}`].visible = !chosen && free.length > this.partners.filter(Boolean).length
      ui[`imgSub${place}`].visible = !!chosen
    }
    GridFactory.addItemGrid({ type: ItemType.RUNE, tid: RuneUtil.getTarget() }, ui.boxTarget).mouseEnabled = false
    ui.imgEnough.visible = !this.partners.includes('') && RuneUtil.canTupo(rune)
    ui.boxCost.dataSource = cost
  }

  protected override taps(): Taps<'RuneTuPo'> {
    // The rune itself and the partner in the other place count as taken, so neither can be chosen
    // here; the one already in this place comes along as the present choice.
    const choose = (place: 0 | 1) => () =>
      RuneTupoSelectMan.getIns().show([this.idHex, this.partners[1 - place]], this.partners[place], idHex => {
        this.partners[place] = idHex
        this.draw()
      })
    return {
      boxSub0: choose(0),
      boxSub1: choose(1),
      boxTarget: () => RuneTupoTipMan.getIns().show(this.rune!.skillIds),
      btnTupo: () => this.tupo(),
      btnTips: () => ExplainTipsMan.showById(322),
    }
  }

  private get rune(): OwnRune | undefined {
    return this.data.bag.find(ItemType.RUNE, this.idHex, this.slot)
  }

  private tupo() {
    // The main rune is asked about too, as it may have an unsaved roll of its own. Ids that the
    // bag doesn't know, such as an empty place, are dropped from the question only.
    const { idHex: runeIdHex, slot, partners: runeList } = this,
      runes = [this.rune!, ...runeList.flatMap(idHex => this.data.bag.rune.getItem(idHex) ?? [])]
    if (runeList.includes('')) Managers.noticeMan.showNotice('请放入两枚副印')
    else askForRolls(runes, () => this.sendMsg(HeroMsg.RUNE_TUPO_REQ, { runeIdHex, ...slot, runeList }))
  }

  private leave(rune?: OwnRune) {
    const { heroIdHex, pos } = this.slot
    // The picker and the tip belong to the old rune, so they go before this popup does.
    for (const popup of [RuneTupoSelectMan, RuneTupoTipMan]) popup.getIns().closeUI()
    this.closeUI()
    if (rune) RuneDetailMan.getIns().show(rune, heroIdHex ? 1 : 0, pos, this.data.bag.hero.getItem(heroIdHex))
  }
}

/**
 * An empty place has its grid removed, or the partner chosen before would still show.
 */
function putInto(box: Sprite, rune?: OwnRune) {
  if (rune) GridFactory.addItemGrid(rune, box).mouseEnabled = false
  else GridFactory.removeGrid(box)
}
