import { GameData } from '../../frame/GameData'
import type { ArenaData, ArenaFoe } from '../../protocol'

/** The player in the arena, as the server has told it. */
export const ArenaStore = {
  /** The notebook's key for the moment when the player last read the records. */
  OPENARENARECORDTIME: 'openArenaRecordTime',
  /** Ms from one refresh of the opponents to the next. */
  BTNREFRESHCDTIME: 3000,

  /** Undefined until the server has told it. */
  data: undefined as ArenaData | undefined,
  /** Whom the player may challenge. */
  foes: [] as ArenaFoe[],
  /** Place from 0 on and points as they were shown last, and whether the place has changed since. */
  lastMyRankIndex: -1,
  lastPoints: 0,
  rankChange: false,
  /** Given a thumb that the server hasn't counted yet. */
  thumbs: [] as string[],

  /** Tickets bought today. */
  get ticketBuyTime(): number {
    return ArenaStore.data?.bought ?? 0
  },

  /** Everybody but the player himself can be given a thumb, once a day. */
  isCanAdmired(idHex: string): boolean {
    const { data, thumbs } = ArenaStore
    return !!data && idHex !== GameData.getIns().master.idHex && ![...data.admired, ...thumbs].includes(idHex)
  },

  /** Notes a thumb at once: what is drawn before the answer comes must not offer it again. */
  admire(idHex: string): void {
    ArenaStore.thumbs.push(idHex)
  },
}
