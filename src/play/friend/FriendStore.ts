import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { AidHero, FriendData } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'

/** The player's friends, and the heroes that he lends them. */
export const FriendStore = {
  /** Undefined until the server has sent it. */
  data: undefined as FriendData | undefined,

  isMyFriend: (idHex: string): boolean => !!FriendStore.data?.list.some(({ it }) => it._idHex === idHex),
  isFriendMax: (): boolean => (FriendStore.data?.list.length ?? 0) >= Number(TplMan.getGlobalValue(GlobalId.FRIENDS)),

  /** The hero that the player lends for a function, as it is now. */
  getAidHero(funcId: number): HeroData | undefined {
    const lent = FriendStore.data?.aid.find(aid => aid.funcId === funcId)
    return GameData.getIns().bag.hero.getItem(lent?.hero._idHex)
  },

  setAidHero(item: AidHero): void {
    const { data } = FriendStore
    if (data) data.aid = [...data.aid.filter(({ funcId }) => funcId !== item.funcId), item]
  },

  checkAidHero: (funcId: number, idHex: string): boolean => FriendStore.getAidHero(funcId)?.idHex === idHex,
  updateMyAidHero: (aid: AidHero): void => FriendStore.setAidHero(aid),
}
