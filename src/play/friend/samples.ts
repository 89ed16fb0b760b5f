import { FriendDataMan } from './FriendDataMan'
import { FriendAddMan } from './FriendAddMan'
import { FriendReportMan } from './FriendReportMan'
import { FriendStore } from './FriendStore'

const somebody = () => FriendStore.getFriendData().list[0].it
export const FriendData = () => FriendDataMan.getIns().showDetail(somebody())
export const FriendAdd = () => FriendAddMan.getIns().openUI()
export const FriendReport = () => FriendReportMan.getIns().showDetail(somebody())
