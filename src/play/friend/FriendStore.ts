import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { AidHero, Friend, FriendApply, FriendData, FriendGift, PlayerSummary } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'

const empty = (): FriendData => ({ list: [], apply: { items: [] }, gift: { items: [] } })
/** Whoever is there first, then the strongest. */
const inOrder = (a: PlayerSummary, b: PlayerSummary) => Number(b.online) - Number(a.online) || b.power - a.power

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
  },
  getFriendData: (): FriendData => FriendStore.data ?? empty(),

  addApplyItem(item: FriendApply): void {
    FriendStore.remApplyItem(item.applicant._idHex)
    FriendStore.data?.apply.items.push(item)
  },
  remApplyItem(applicantIdHex: string): void {
    const { apply } = FriendStore.getFriendData()
    apply.items = apply.items.filter(({ applicant }) => applicant._idHex !== applicantIdHex)
  },

  /** A friend who is there already takes the place of his old entry. */
  addFriendToList(friend: Friend): void {
    FriendStore.remFriendFromList(friend.it._idHex)
    FriendStore.data?.list.push(friend)
  },
  remFriendFromList(idHex: string): void {
    const data = FriendStore.getFriendData()
    data.list = data.list.filter(({ it }) => it._idHex !== idHex)
  },
  changeFriendOnline(idHex: string, online: boolean): void {
    const friend = FriendStore.data?.list.find(({ it }) => it._idHex === idHex)
    if (friend) friend.it.online = online
  },

  /** A gift that is there already is told anew. */
  addGiftItem(item: FriendGift): void {
    FriendStore.remGiftItem(item._idHex)
    FriendStore.data?.gift.items.push(item)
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
