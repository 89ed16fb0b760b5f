/** The classes that layouts name by their paths. */
export { FriendBlackCell as 'play/friend/FriendBlackCell' } from './FriendBlackCell'
export { FriendGiftCell as 'play/friend/FriendGiftCell' } from './FriendGiftCell'
export { FriendSearchCell as 'play/friend/FriendSearchCell' } from './FriendSearchCell'
export { FriendSendCell as 'play/friend/FriendSendCell' } from './FriendSendCell'
export { SaidCell as 'play/friend/SaidCell' } from './SaidCell'
export { MyFriendCell as 'play/friend/MyFriendCell' } from './MyFriendCell'
