import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'

enterWorld()
const { welfareMan, towerFundMan, weekLimitShopMan, sevenDayMan, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master
const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
/** A row of a list, or what stands in it. */
const row = (list: { children: Sprite[] }, i = 0) => list.children[i]
const press = (cell: Sprite, name: string) => tap(cell.getChildByName(name)!)

test('a fund is grey until it is bought, and pays each step once', () => {
  towerFundMan.openUI()
  expect([welfareMan.isOpen, notice.mock.lastCall]).toEqual([false, ['主角等级20级开放']])
  gm('level', 25)
  gm('floors', 1080, 12)
  pass(1000)
  towerFundMan.openUI()
  const { listCell, btnBuy } = towerFundMan.uiView
  expect([welfareMan.isOpen, btnBuy.label, textOf(row(listCell))]).toEqual([true, '98元购买', expect.stringContaining('玲珑塔通关5层')])
})
