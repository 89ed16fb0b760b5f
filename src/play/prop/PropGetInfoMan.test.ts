/*
 * Checks the popup of sources against a few table rows and stubbed managers, without a game world.
 * It covers the order and look of the ways, the tap that leads to one, and an item that has none.
 * The texts are read from the real cells, so `PropGetInfoCell` is tested along with the popup.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { faults, type Label, type Sprite, stage } from '../../engine'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { PropGetInfoMan } from './PropGetInfoMan'

vi.spyOn(faults, 'report').mockReturnValue()
StageConfig.init()
// Way 99 is named in `getInfo` but has no row, and the expected list leaves it out.
useRows({
  PROP: [
    { id: 200002, name: '英雄经验', icon: 'wealth10002', quality: 2, desc: '用于提升英雄等级', getInfo: '3#6#99#17' },
    { id: 100211, name: '天梯积分', icon: 'item10211', quality: 4, desc: '', getInfo: '0' },
  ],
  PROPGETINFO: [
    { id: 3, title: '冒险', info: '挂机获得', funcId: 1000, actionId: 33 },
    { id: 6, title: '日常副本', info: '挑战获得', funcId: 4000, actionId: 5 },
    { id: 17, title: '掉落', info: '到处都有', funcId: 0, actionId: 0 },
  ],
})
const notices: string[] = []
// Only function 4000 is open here, yet way 17 is expected among the open ones: a `funcId` of 0 has
// to count as open.
Object.assign(Managers, {
  noticeMan: { showNotice: (text: string) => notices.push(text) },
  funcMan: { checkFuncOpen: (id: number) => id === 4000, getOpenTip: (id: number) => `${id}开启` },
})

afterEach(() => PropGetInfoMan.getIns().closeUI())

test('open ways come first, the first of them recommended; closed ones tell what they take', () => {
  const man = PropGetInfoMan.getIns()
  man.showGetInfoDetail(WealthType.HERO_EXP, ItemType.WEALTH)
  const { labName, propGetList } = man.uiView
  // Read anew at each call. A visible part without a text, such as the button, stands there by its
  // name.
  const rows = () =>
    (propGetList.children as Sprite[]).map(cell =>
      cell.children
        .filter(part => part.name && part.visible)
        .map(part => (part as Label).text ?? part.name)
        .join(' '),
    )
  expect([labName.text, ...rows()]).toEqual([
    '英雄经验',
    'recommendTag 日常副本 挑战获得 gotoBtn',
    '掉落 到处都有',
    '冒险 挂机获得 1000开启',
  ])
  // Notes at the moment of the action whether the popup is still open.
  const isOpen: boolean[] = [],
    act = vi.spyOn(GameAction, 'do').mockImplementation(() => void isOpen.push(man.isOpen)),
    goto = (propGetList.children[0] as Sprite).getChildByName('gotoBtn')!,
    { x, y } = goto.localToStage(goto.width / 2, goto.height / 2)
  // Presses the middle of the button in stage coordinates, so the tap takes the real path through
  // the input.
  stage.input.press(x, y)
  stage.input.release(x, y)
  // The action ran while the popup was open, and the popup closed after it.
  expect([act.mock.calls, isOpen, man.isOpen]).toEqual([[[5]], [true], false])
  man.showGetInfoDetail(100211, ItemType.PROP)
  // A `getInfo` of '0' names no way, and the rows of the item before must be gone.
  expect([labName.text, ...rows()]).toEqual(['天梯积分'])
})
