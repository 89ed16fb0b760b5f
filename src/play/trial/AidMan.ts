import { PopupMan, type Hears, type ScreenView, type Taps } from '../../frame/PopupMan'
import { HeroData } from '../../frame/data/HeroData'
import { Screens } from '../../frame/Screens'
import { TplQuery } from '../../frame/util/TplQuery'
import { type AidHero, FriendMsg } from '../../protocol'
import type { FuncId } from '../../protocol/FuncId'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { FriendStore } from '../friend/FriendStore'
import { HeroUtil } from '../hero/HeroUtil'
import type { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** A hero in one of the lists, with the popup that he stands in. */
export interface Loan {
  heroData: HeroData
  cp: number
  trial: Pick<AidMan, 'hire' | 'dismiss' | 'lend' | 'checkHireHero' | 'checkAidHero'>
}

/** A friend's hero. */
export interface Offer extends Loan {
  item: AidHero
  /** 1 when he is too strong for the player. */
  overflow: 0 | 1
  /** 1 when he was hired before the list came. */
  hire: 0 | 1
}

/** So many times as strong as the player's strongest hero may a friend's be. */
const LIMIT = 1.2

/** The friends' heroes in the order in which they are offered to the player. */
export function sortOffers(offers: Offer[]): Offer[] {
  return offers.sort((a, b) => b.hire - a.hire || a.overflow - b.overflow || b.cp - a.cp)
}

/** Friends help each other in a trial: here the player hires their heroes, and lends them one of his. */
export abstract class AidMan<S extends 'EndlessAid' | 'ExpeditionAid' = 'EndlessAid' | 'ExpeditionAid'> extends PopupMan<S> {
  protected abstract readonly funcId: FuncId
  protected abstract readonly dotId: (typeof DotId)[keyof typeof DotId]

  /** Whether a friend's hero is hired for this trial. */
  abstract checkHireHero(idHex: string): boolean
  /** Keeps the word of the server: who is hired, or nothing when he was sent home. */
  protected abstract setHireHero(aid?: AidHero): void

  hire(heroIdHex: string): void {
    this.sendMsg(FriendMsg.HIRE_HERO_REQ, { funcId: this.funcId, heroIdHex })
  }

  dismiss(heroIdHex: string): void {
    this.sendMsg(FriendMsg.CANCEL_HIRE_HERO_REQ, { funcId: this.funcId, heroIdHex })
  }

  checkAidHero = (idHex: string): boolean => FriendStore.checkAidHero(this.funcId, idHex)

  lend(heroIdHex: string): void {
    const { funcId } = this
    MsgBoxMan.confirm(
      () => !this.checkAidHero(heroIdHex) && '是否确认派遣该英雄？',
      () => this.sendMsg(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId, heroIdHex }),
      '',
      () => heroIdHex,
    )
  }

  protected override hears(): Hears {
    return {
      [FriendMsg.AID_ME_HERO_LIST_REC]: ({ funcId, items }) => {
        if (this.isOpen && funcId === this.funcId) this.showOffers(items)
      },
      [FriendMsg.MY_AID_HERO_SUBMIT_REC]: ({ item }) => FriendStore.setAidHero(item),
      [FriendMsg.HIRE_HERO_REC]: ({ funcId, aid }) => funcId === this.funcId && this.setHireHero(aid),
      [FriendMsg.CANCEL_HIRE_HERO_REC]: ({ funcId }) => funcId === this.funcId && this.setHireHero(),
    }
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  /** Whoever is hired or lent now changes where he stands. */
  override draw() {
    const { tabType, boxAidMe, boxMyAid, listAidMe, listMyAid, labNone, noAnythingBox } = this.ui,
      isFirst = tabType.selectedIndex === 0
    boxAidMe.visible = isFirst
    boxMyAid.visible = !isFirst
    for (const list of [listAidMe, listMyAid]) list.refresh()
    labNone.visible = listAidMe.array?.length === 0
    noAnythingBox.visible = (isFirst ? listAidMe : listMyAid).array?.length === 0
  }

  protected override initUI() {
    const { tabType, dotMyAid } = this.ui
    tabType.selectHandler = () => Screens.drawLater(this)
    RedDotMan.regDot(this.dotId, dotMyAid)
  }

  protected override afterOpen() {
    const { tabType, listAidMe, listMyAid } = this.ui,
      lent = FriendStore.getAidHero(this.funcId)
    tabType.selectedIndex = 0
    listAidMe.array = null
    this.sendMsg(FriendMsg.AID_ME_HERO_LIST_REQ, { funcId: this.funcId })
    const loans = this.data.bag.hero.list.map(heroData => ({ heroData, cp: HeroUtil.getCP(heroData), trial: this })),
      isLent = ({ heroData }: Loan) => heroData === lent
    listMyAid.array = loans.sort((a, b) => +isLent(b) - +isLent(a) || b.cp - a.cp)
  }

  /** Both layouts have these fields. */
  private get ui() {
    return this._ui as unknown as ScreenView<'EndlessAid'>
  }

  private showOffers(items: AidHero[]) {
    const best = Math.max(0, ...this.data.bag.hero.list.map(hero => HeroUtil.getCP(hero)))
    const offers = items.flatMap((item): Offer | [] => {
      const heroData = new HeroData(item.hero)
      if (!TplQuery.isKnown(heroData)) return []
      const cp = HeroUtil.getCP(heroData),
        hire = this.checkHireHero(heroData.idHex!) ? 1 : 0
      return { item, heroData, cp, hire, overflow: cp > LIMIT * best ? 1 : 0, trial: this }
    })
    this.ui.listAidMe.array = sortOffers(offers)
  }
}
