import { type Bodies, MasterMsg, type Profile, type VipData, type Wallet } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { LogicModule } from '../LogicModule'

/** The player's role. What the server has not told yet is undefined. */
export class MasterData {
  idHex!: string
  level!: number
  /** Towards the next level. */
  exp!: number
  vip!: number
  vipTpl?: Row<'VIP'>
  vipData = {} as VipData
  /** Combat power, as the server reckons it. */
  cp!: number
  /** The highest adventure stage cleared, 0 before the first. */
  missionId = 0
  readonly wallet = {} as Wallet
  readonly profile = {} as Profile
  payData = {} as Bodies['2.110']['data']
  readonly archive = {} as Bodies['2.121']['data']
  /** Small things that the client remembers about itself, wherever the player logs in. */
  noteBook: Record<string, number> = {}
  /** What this run has written there. */
  private readonly notes: Record<string, number> = {}

  get name(): string {
    return this.profile.name ?? ''
  }

  readNoteBook(key: string): number | undefined {
    return this.noteBook[key]
  }

  /** Takes the server's book. What a broken connection has kept from it is written again. */
  takeNoteBook(book: Record<string, number>): void {
    this.noteBook = book
    for (const [key, value] of Object.entries(this.notes)) if (book[key] !== value) this.writeNoteBook(key, value)
  }

  writeNoteBook(key: string, value: number): void {
    this.noteBook[key] = this.notes[key] = value
    LogicModule.sendMsg(MasterMsg.NOTE_BOOK_WRITE_REQ, { key, value })
  }
}
