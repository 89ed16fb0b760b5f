/*
 * Walks through the command popup by taps: a menu message brings one group, both its commands are
 * sent in turn, and the back buttons lead to the groups again. The spy takes the place of sendMsg
 * and answers true, so no message leaves and the calls can be compared at the end.
 */
import { expect, test, vi } from 'vitest'
import { StageConfig } from '../../boot/StageConfig'
import { type Button, clock, type TextInput } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GmMan } from './GmMan'
import { tap } from '../../workbench/hand'
import { GMMsg } from '../../protocol'

test('from the groups to a command, which goes out with its inputs, and back', () => {
  StageConfig.init()
  const sendMsg = vi.spyOn(LogicModule, 'sendMsg').mockReturnValue(true),
    man = new GmMan()
  man.openUI()
  const { listType, listMenu, boxMenu, boxDetail, btnHandle, btnMenuBack, btnTypeBack, panelParam } = man.uiView
  const commands = [
    { id: 'vip', name: 'VIP等级', desc: '', params: ['等级'] },
    { id: 'mail', name: '邮件', desc: '', params: ['标题', '物品'] },
  ]
  LogicModule.exeMsg(GMMsg.MENU_REC, { groups: [{ name: '主角', commands }] })
  clock.step(16)
  const views = () => [listType, boxMenu, boxDetail].map(({ visible }) => visible)
  tap(listType.getCell(0)!.getChildByName<Button>('btnType')!)
  for (const i of [0, 1]) {
    tap(listMenu.getCell(i)!.getChildByName<Button>('btnCmd')!)
    expect(views()).toEqual([false, false, true])
    // Each input gets its own index as text, so '0' and '1' for the second command prove the order
    // and that no input of the first is left.
    for (const [n, param] of panelParam.children.entries()) param.getChildByName<TextInput>('input')!.enter(`${n}`)
    tap(btnHandle)
    tap(btnMenuBack)
  }
  tap(btnTypeBack)
  expect(views()).toEqual([true, false, false])
  expect(sendMsg.mock.calls).toEqual([
    [GMMsg.MENU_REQ],
    [GMMsg.EXECUTE_REQ, { id: 'vip', params: ['0'] }],
    [GMMsg.EXECUTE_REQ, { id: 'mail', params: ['0', '1'] }],
  ])
})
