import { RewardPreviewMan } from '../common/RewardPreviewMan'
import { Managers } from '../Managers'

const CLOSED = 0,
  READY = 1

/** What a tap on a chest does: shows what is in it, claims that, or says that it is gone. */
export function tapChest(state: number, items: string, claim: () => void): void {
  if (state === CLOSED) RewardPreviewMan.getIns().showByStr(items)
  else if (state === READY) claim()
  else Managers.noticeMan.showNotice('奖励已领取')
}
