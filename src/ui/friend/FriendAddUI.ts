/*
 * Lays out the popup for finding players: a name input with its search button, and below it a list
 * whose rows are built by `person`.
 */
import { image, list, textInput } from '../../engine'
import { blueButton, closeButton, emptyNote, ink, popup, words } from '../pieces'
import { person } from './pieces'

/**
 * Shared by the add and the wait button, which therefore cover each other exactly; a row can
 * usefully show one of them at a time.
 */
const place = { x: 510, y: 65, width: 150, height: 62, labelSize: 26 }

/**
 * The width 600 goes to both the list and `person`, whose default is 596. Rows of 130 with a gap
 * of 6 let three fit whole into 440, as 3 * 136 = 408.
 */
export const FriendAddUI = popup('添加好友', { width: 690, height: 818 }, [
  image({ skin: 'img/baseUI/bg3.png', x: 40, y: 92, width: 430, height: 68 }),
  textInput({
    var: 'inputText',
    x: 60,
    y: 94,
    width: 396,
    height: 60,
    prompt: '请输入玩家名字',
    maxChars: 7,
    fontSize: 28,
    color: ink.dark,
  }),
  blueButton('查找', { var: 'btnSearch', x: 566, y: 126, width: 160 }),
  words('推荐好友', { var: 'labFound', y: 178, width: 690, align: 'center', fontSize: 28, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 218, width: 622, height: 460 }),
  list(
    { var: 'searchList', x: 45, y: 228, width: 600, height: 440, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' },
    person(
      'play/friend/FriendSearchCell',
      [blueButton('加为好友', { name: 'btnAdd', ...place }), blueButton('等待同意', { name: 'btnWait', ...place, disabled: true })],
      600,
    ),
  ),
  emptyNote('没有找到该玩家', { x: 115, y: 300 }),
  words('', { var: 'friendNumLab', x: 50, y: 716, fontSize: 26, color: ink.dark }),
  blueButton('刷新', { var: 'btnRefresh', x: 540, y: 730 }),
  closeButton(),
])
