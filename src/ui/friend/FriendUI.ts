/*
 * Lays out the friends screen: four tabs at the side and, on the sheet, four boxes for friends,
 * gifts, applications and blocked players. `people` builds each box from a count, a list and its
 * cell, and takes what differs as further children. The cells come from `person`, each with its
 * own buttons. Names go in as `const` type parameters, which keeps them literal types instead of
 * plain `string`.
 */
import { box, image, type LayoutNode, list, tab } from '../../engine'
import { blueButton, emptyNote, goldButton, hanging, ink, page, sheet, words } from '../pieces'
import { badge, person } from './pieces'

/**
 * Shared by the buttons of the four cells below, so they stay on one line and of one size; `at`
 * adds the x.
 */
const small = { y: 65, width: 102, height: 58, labelSize: 24 }
const at = (x: number) => ({ ...small, x })

/**
 * Buttons of 102 stand 106 apart, which leaves a gap of 4. Challenge and delete share x = 540, so
 * a row has room for one of the two at a time.
 */
const friend = person('play/friend/MyFriendCell', [
  blueButton('赠送', { name: 'btnSend', ...at(328) }),
  blueButton('私聊', { name: 'btnChat', ...at(434) }),
  blueButton('切磋', { name: 'btnLearnFrom', ...at(540) }),
  blueButton('删除', { name: 'btnDelFriend', ...at(540) }),
])
/**
 * With two buttons the step is 110, from 430 to 540, so the gap grows to 8.
 */
const gift = person('play/friend/FriendGiftCell', [
  goldButton('领取', { name: 'btnGetShip', ...at(430) }),
  blueButton('回赠', { name: 'btnGift', ...at(540) }),
])
const application = person('play/friend/FriendSendCell', [
  blueButton('拒绝', { name: 'btnRefuse', ...at(430) }),
  goldButton('接受', { name: 'btnAccept', ...at(540) }),
])
/**
 * A single button keeps 540, in line with the last button of the other cells.
 */
const outcast = person('play/friend/FriendBlackCell', [blueButton('移除', { name: 'btnRem', ...at(540) })])

/** The people of a tab, how many they are, and what can be done with all of them. */
const people = <const B extends string, const L extends string, const N extends string, const C extends readonly LayoutNode[]>(
  field: B,
  name: L,
  count: N,
  cell: LayoutNode,
  child: C,
) =>
  box({ var: field, width: 628, top: 0, bottom: 0 }, [
    words('', { var: count, x: 24, y: 20, fontSize: 26, color: ink.dark }),
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 66, bottom: 96 }),
    list({ var: name, x: 16, width: 596, top: 76, bottom: 104, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' }, cell),
    ...child,
  ] as const)
/** The friendship points held. */
const points = <const I extends string, const N extends string>(sign: I, num: N) => [
  image({ skin: 'img/baseUI/di_num.png', x: 420, y: 14, width: 190, height: 44 }),
  box({ var: sign, x: 424, y: 12, width: 48, height: 48 }),
  words('', { var: num, x: 480, y: 14, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
]

/**
 * The four `people` boxes fill the same area and none is hidden here, so whoever handles `tabType`
 * has to show one and hide the rest. One empty note serves them all. The badges stand on the page
 * itself, outside the tab, and start hidden; if the tabs move, their y has to be moved too.
 */
export const FriendUI = page([
  tab({ var: 'tabType', x: 666, y: 200, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/friend/tab0.png'),
    hanging(1, 'img/friend/tab1.png'),
    hanging(2, 'img/friend/tab2.png'),
    hanging(3, 'img/friend/tab3.png'),
  ]),
  sheet,
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    people('myFriendBox', 'myFriendList', 'myFriendPlayerNum', friend, [
      ...points('myFriendShipIcon', 'myFriendShipNum'),
      blueButton('删除好友', { var: 'btnMyFriendDel', x: 112, bottom: 10, width: 184, labelSize: 28 }),
      blueButton('添加好友', { var: 'btnMyFriendAdd', x: 314, bottom: 10, width: 184, labelSize: 28 }),
      goldButton('一键赠送', { var: 'btnMyFriendSend', x: 516, bottom: 10, width: 184, labelSize: 28 }),
    ]),
    people('giftBox', 'giftList', 'giftHasNumLab', gift, [
      ...points('giftFriendShipIcon', 'giftFrendShipNum'),
      goldButton('一键领取', { var: 'btnGiftGet', x: 314, bottom: 10 }),
    ]),
    people('sendBox', 'sendPlayerList', 'sendPlayerNumLab', application, []),
    people('blackBox', 'blackList', 'blackNumLab', outcast, []),
    emptyNote('这里还没有人'),
  ]),
  badge('giftNumBox', 'giftNum', 366),
  badge('sendNumBox', 'sendNum', 537),
])
