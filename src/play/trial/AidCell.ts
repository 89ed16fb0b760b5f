/*
 * Draws one hero of a trial's help lists and passes taps on to the popup that came with the item
 * as `trial`. The base class binds the icon and fills the common parts; the two subclasses call it
 * first and add their buttons. No cell keeps who is hired or lent: each fill asks `trial` again,
 * so a redraw of the list is enough to show a change.
 */
import { JobType } from '../../frame/def/JobType'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import type { Loan, Offer } from './AidMan'

/** A hero who goes to friends or comes from them; a tap on his icon shows his card. */
export abstract class AidCell<T extends Pick<Loan, 'heroData' | 'cp'>> extends BaseCell<T> {
  override built(): void {
    this.part('boxCtn')!.on('click', this, () => HeroObserveMan.getIns().show(this.dataSource.heroData))
  }

  protected override fill({ heroData, cp }: T): void {
    const { job, name } = heroData.baseTpl
    GridFactory.addItemGrid(heroData, this.part('boxCtn')!).canOprate = false
    this.set('imgJob', { skin: JobType.toSkin(job) })
    this.set('labName', { text: name })
    this.set('labCP', { text: `${cp}` })
  }
}

/** A friend's hero, to be hired unless he is too strong. */
export class AidMeCell extends AidCell<Offer> {
  override built(): void {
    super.built()
    // The hero is read at the tap, not at the binding, so a cell given another item acts on that
    // one. A layout without the button is skipped.
    const on = (name: string, tap: (idHex: string) => void) =>
      this.part(name)?.on('click', this, () => tap(this.dataSource.heroData.idHex!))
    on('btnSelect', idHex => this.dataSource.trial.hire(idHex))
    on('btnCancel', idHex => this.dataSource.trial.dismiss(idHex))
  }

  protected override fill(offer: Offer): void {
    super.fill(offer)
    const { trial, heroData, item, overflow } = offer,
      isHired = trial.checkHireHero(heroData.idHex!)
    this.set('labFriend', { text: item.friendName })
    for (const name of ['btnCancel', 'btnHire']) this.set(name, { visible: isHired })
    // The hire outranks the limit: a hero who is hired and yet too strong gets no overflow label
    // and can still be sent home.
    this.set('labOverflow', { visible: !isHired && overflow === 1 })
    this.set('btnSelect', { visible: !isHired && !overflow })
    holdChanged(isHired, ...['btnSelect', 'btnCancel'].flatMap(name => this.part(name) ?? []))
  }
}

/** One of the player's heroes, to be lent. */
export class MyAidCell extends AidCell<Loan> {
  override built(): void {
    super.built()
    this.part('btnSelect')!.on('click', this, () => this.dataSource.trial.lend(this.dataSource.heroData.idHex!))
  }

  protected override fill(loan: Loan): void {
    super.fill(loan)
    const isLent = loan.trial.checkAidHero(loan.heroData.idHex!)
    this.set('btnSent', { visible: isLent })
    this.set('btnSelect', { visible: !isLent })
  }
}
