import type { Label } from '../../engine'
import type { RankEntry } from '../../protocol'
import { ArenaStore } from '../arena/ArenaStore'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'
import type { RankIndexCell } from './RankIndexCell'

/** Knows who can still be given a thumb. */
interface Thumbs {
  isCanAdmired(idHex: string): boolean
  admire(idHex: string): void
}

/** A player in a ranking who can be given a thumb with a `thumbButton`. Whoever numbers the rows sets `index`, from 1 on. */
export abstract class AdmireCell<E extends RankEntry = RankEntry> extends BaseCell<E> {
  /** For subclasses: tells the server. @param index the place from 0 on */
  protected abstract sendThumb(index: number): void
  protected readonly store: Thumbs = ArenaStore

  override built(): void {
    this.part('btnAdmired')!.on('click', this, this.admire)
  }

  protected override fill({ index, owner, value, admiredTimes = 0 }: E): void {
    const place = this.part<RankIndexCell>('rankIndex') ?? this.part<RankIndexCell>('indexBox')!
    place.dataSource = index
    PlayerHead.addPlayerHead(owner, this.part('playerHeadBox')!)
    this.set('playerName', { text: owner.profile.name })
    this.set('points', { text: `${value}` })
    this.set('zhanLi', { text: `${owner.power}` })
    this.set('admiredTimes', { text: `${admiredTimes}` })
    this.set('btnAdmired', { disabled: !this.store.isCanAdmired(owner._idHex) })
  }

  /** Shows the thumb at once: nobody waits for an answer, and none takes it back. */
  private admire() {
    const entry = this.dataSource
    entry.admiredTimes = (entry.admiredTimes ?? 0) + 1
    this.store.admire(entry.owner._idHex)
    this.part<Label>('admiredTimes')!.text = entry.admiredTimes
    this.set('btnAdmired', { disabled: true })
    this.sendThumb(entry.index! - 1)
  }
}
