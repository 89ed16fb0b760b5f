import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { AidHero, Friend, FriendApply, FriendData, FriendGift, PlayerSummary } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'

const empty = (): FriendData => ({ list: [], apply: { items: [] }, gift: { items: [] } })
/** Whoever is there first, then the strongest. */
const inOrder = (a: PlayerSummary, b: PlayerSummary) => Number(b.online) - Number(a.online) || b.power - a.power
/** Adds something at the end; what is told anew keeps its place. */
function put<T>(list: T[] | undefined, item: T, idOf: (item: T) => string) {
  const index = list?.findIndex(old => idOf(old) === idOf(item)) ?? -1
  if (index < 0) list?.push(item)
  else list![index] = item
}

/** The player's friends, who asks to be one, what friends give, and the heroes that he lends them. */
export const FriendStore = {
  /** Undefined until the server has sent it. */
  data: undefined as FriendData | undefined,
  /** Who got points from the player today. */
  sent: new Set<string>(),
  /** The player's own heroes that he lends. */
  loans: [] as AidHero[],

  setFriendData(data: FriendData): void {
    FriendStore.data = data
    FriendStore.sortMyFriend()
    FriendStore.sortMyApply()
  },
  getFriendData: (): FriendData => FriendStore.data ?? empty(),

  addApplyItem(item: FriendApply): void {
    put(FriendStore.data?.apply.items, item, ({ applicant }) => applicant._idHex)
  },
  remApplyItem(applicantIdHex: string): void {
    const { apply } = FriendStore.getFriendData()
    apply.items = apply.items.filter(({ applicant }) => applicant._idHex !== applicantIdHex)
  },

  addFriendToList(friend: Friend): void {
    put(FriendStore.data?.list, friend, ({ it }) => it._idHex)
  },
  remFriendFromList(idHex: string): void {
    const data = FriendStore.getFriendData()
    data.list = data.list.filter(({ it }) => it._idHex !== idHex)
  },
  changeFriendOnline(idHex: string, online: boolean): void {
    const friend = FriendStore.data?.list.find(({ it }) => it._idHex === idHex)
    if (friend) friend.it.online = online
  },

  addGiftItem(item: FriendGift): void {
    put(FriendStore.data?.gift.items, item, ({ _idHex }) => _idHex)
  },
  remGiftItem(giftIdHex: string): void {
    const { gift } = FriendStore.getFriendData()
    gift.items = gift.items.filter(({ _idHex }) => _idHex !== giftIdHex)
  },
  updateGift: (gift: FriendGift): void => FriendStore.addGiftItem(gift),

  updataSendMap({ ids }: { ids: string[] }): void {
    FriendStore.sent = new Set(ids)
  },

  /** Who may still get points comes first: all at once they would else go to the same ones every time. */
  sortMyFriend(): void {
    const { sent } = FriendStore
    FriendStore.data?.list.sort((a, b) => Number(sent.has(a.it._idHex)) - Number(sent.has(b.it._idHex)) || inOrder(a.it, b.it))
  },
  sortMyApply(): void {
    FriendStore.data?.apply.items.sort((a, b) => inOrder(a.applicant, b.applicant))
  },

  isMyFriend: (idHex: string): boolean => FriendStore.getFriendData().list.some(({ it }) => it._idHex === idHex),
  isFriendMax: (): boolean => FriendStore.getFriendData().list.length >= TplMan.getGlobalValue(GlobalId.FRIENDS),

  /** The hero that the player lends for a function, as it is now. */
  getAidHero(funcId: number): HeroData | undefined {
    const lent = FriendStore.loans.find(aid => aid.funcId === funcId)
    return GameData.getIns().bag.hero.getItem(lent?.hero._idHex)
  },

  setAidHero(item: AidHero): void {
    FriendStore.loans = [...FriendStore.loans.filter(({ funcId }) => funcId !== item.funcId), item]
  },
  /** They last until midnight. */
  endLoans(): void {
    FriendStore.loans = []
  },

  checkAidHero: (funcId: number, idHex: string): boolean => FriendStore.getAidHero(funcId)?.idHex === idHex,
  updateMyAidHero: (aid: AidHero): void => FriendStore.setAidHero(aid),
}
