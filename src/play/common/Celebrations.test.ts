/*
 * Raises popups by messages and direct calls, then checks which of four screens is open after each
 * tap or step of the clock. The queue of celebrations belongs to its module and the managers are
 * made once, so the tests share both. A popup left open by one test would hold up the next.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { clock, faults, type Label, type Sprite, stage } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { MasterMsg, SystemMsg } from '../../protocol'
import { Managers } from '../Managers'
import { AddCPMan } from '../master/AddCPMan'
import { LevelUpMan } from '../master/LevelUpMan'
import { MasterMan } from '../master/MasterMan'
import { Celebrations } from './Celebrations'
import { ComRwdMan } from './ComRwdMan'
import { LevelUpResultMan } from './LevelUpResultMan'

vi.spyOn(faults, 'report').mockReturnValue()
StageConfig.init()
useRows({
  PROP: [{ id: 200004, name: '元宝', icon: 'wealth1', quality: 4 }],
  FUNC_OPEN: [
    { id: 1, name: '好友', level: 8, lvUpShow: 1 },
    { id: 2, name: '远征', level: 30, lvUpShow: 1 },
    { id: 3, name: '排行榜', level: 10, lvUpShow: 1 },
    { id: 4, name: '切磋', level: 10, lvUpShow: 0 },
    { id: 5, name: '历练', level: 12, lvUpShow: 1 },
  ],
})
// Functions 1 and 3 count as open, 2, 4 and 5 as still closed.
Object.assign(Managers, { funcMan: { checkFuncOpen: (id: number) => id < 4 && id !== 2 } })
new MasterMan()
const rewards = new ComRwdMan()
const screens = { power: AddCPMan.getIns(), level: LevelUpMan.getIns(), rewards, result: LevelUpResultMan.getIns() }
const open = () => Object.entries(screens).flatMap(([name, { isOpen }]) => (isOpen ? name : []))

/** Taps the screen's upper corner, which is no part of any popup. */
function tapBeside() {
  stage.input.press(5, 5)
  stage.input.release(5, 5)
  clock.step(16)
}

const texts = (node: Sprite): string[] => [...((node as Label).text ? [(node as Label).text] : []), ...node.children.flatMap(texts)]

// The second test ends with the level popup on the screen, so what is open is tapped away before a
// test begins.
beforeEach(() => {
  while (open().length) tapBeside()
})

test('what one moment brings is celebrated one after the other', () => {
  LogicModule.exeMsg(MasterMsg.LEVEL_UP_RWD_REC, { oldLevel: 9, newLevel: 10, rwd: '0:1:50' })
  // Both entries are the same item, so they become one reward of 5 + 7 = 12, which waits behind
  // the level popup.
  LogicModule.exeMsg(SystemMsg.REWARD_REC, { rwd: '0:1:5#0:1:7' })
  // one that doesn't come about holds nobody up
  Celebrations.add(rewards, () => {})
  LevelUpResultMan.getIns().openUpUi(LevelUpResultMan.getShowData('玄武', 1, 2, [{ type: 1, value: 10, nextValue: 12 }]))
  const seen = [open()]
  for (let i = 0; i < 3; i++) {
    tapBeside()
    // The empty celebration opens no screen, and the queue passes it only with another frame,
    // which this step supplies.
    clock.step(16)
    seen.push(open())
  }
  expect(seen).toEqual([['level'], ['rewards'], ['result'], []])
  expect(rewards.uiView.listRwd.array).toMatchObject([{ tid: 1, num: 12 }])
  expect(texts(screens.result.uiView.listAttr)).toEqual(['生命:', '10', '12'])
})

test('the power climbs by itself, further with every rise, and then makes room', () => {
  screens.power.show(1000, 50)
  LogicModule.exeMsg(MasterMsg.LEVEL_UP_RWD_REC, { oldLevel: 8, newLevel: 9, rwd: '' })
  clock.step(1000)
  // A rise while the popup is open goes on in it: 1050 + 20 gives the 1070 below, and the level
  // popup keeps waiting.
  screens.power.show(1050, 20)
  clock.step(1000)
  expect([open(), screens.power.uiView.labCur.text]).toEqual([['power'], '1070'])
  clock.step(1000)
  clock.step(16)
  expect(open()).toEqual(['level'])
})

test('a new level tells what it opened, then what the next ones will', () => {
  // From level 8 to 10, 好友 at 8 is no longer news, 排行榜 at 10 is, and 切磋 at 10 has lvUpShow 0.
  LogicModule.exeMsg(MasterMsg.LEVEL_UP_RWD_REC, { oldLevel: 8, newLevel: 10, rwd: '' })
  const { listFun } = screens.level.uiView,
    [name, state] = ['labName', 'labState'].map(part => listFun.children[0].getChildByName<Label>(part)!)
  expect(texts(listFun)).toEqual(['排行榜', '（已开启）', '历练', '（12级开启）'])
  expect(state.x).toBe(name.x + name.textWidth)
})
