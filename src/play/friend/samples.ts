/*
 * Opens the friend popups with people taken from the stores when called, so there has to be at
 * least one friend, or one message in the zone channel for the report; else reading the first
 * entry throws.
 */
import { ChatChannel } from '../chat/ChatChannel'
import { FriendDataMan } from './FriendDataMan'
import { FriendAddMan } from './FriendAddMan'
import { FriendReportMan } from './FriendReportMan'
import { FriendStore } from './FriendStore'

const somebody = () => FriendStore.getFriendData().list[0].it
export const FriendData = () => FriendDataMan.getIns().showDetail(somebody())
export const FriendAdd = () => FriendAddMan.getIns().openUI()
/** Of somebody who has said something. */
export const FriendReport = () => {
  const { id, name } = ChatChannel.allChatData[ChatChannel.TPYE_ZONE][0].sender
  FriendReportMan.getIns().showDetail({ _idHex: id, profile: { name } })
}
