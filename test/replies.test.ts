/*
 * Cuts certain server replies down to a few fields and checks that the client's screens still work
 * with them. The test wraps the player's `send`, so a reply listed in `least` is trimmed on its
 * way to the client, while others pass whole. One player then goes through aid heroes, expedition,
 * tower and a fight with a friend, and what each part leaves behind is there for the next.
 */
import { expect, test } from 'vitest'
import { GameData } from '../src/frame/GameData'
import { LogicModule } from '../src/frame/LogicModule'
import { ExpeditionAidMan } from '../src/play/expedition/ExpeditionAidMan'
import { ExpeditionDetailMan } from '../src/play/expedition/ExpeditionDetailMan'
import { ExpeditionVideoMan } from '../src/play/expedition/ExpeditionVideoMan'
import { FriendStore } from '../src/play/friend/FriendStore'
import { PVPViFaMan } from '../src/play/learnFrom/PVPViFaMan'
import { Managers } from '../src/play/Managers'
import { TowerDetailMan } from '../src/play/tower/TowerDetailMan'
import { TowerFloorList } from '../src/play/tower/TowerFloorList'
import { TowerVideoMan } from '../src/play/tower/TowerVideoMan'
import { type Bodies, type Clear, ExpeditionMsg, FriendMsg, LearnFromMsg, type MsgId, RaceTowerMsg, TowerMsg } from '../src/protocol'
import { FuncId } from '../src/protocol/FuncId'
import { atLevel, enterWorld, pass, textOf } from './world'

const recordList = (body: Bodies['87.14']) => ({
  recordList: body.recordList.map(({ fast, lowest }) => ({ fast: holder(fast), lowest: holder(lowest) })),
})
/**
 * A clear that is absent stays `undefined` instead of turning into an object with empty fields.
 */
const holder = (clear?: Clear) => clear && { replayIdHex: clear.replayIdHex, owner: clear.owner }
/** What no server leaves out of these. */
const least: { [I in MsgId]?: (body: Bodies[I]) => object } = {
  [FriendMsg.FRIEND_DATA_REC]: ({ data: { list, apply, gift } }) => ({ data: { list, apply, gift } }),
  [LearnFromMsg.FIGHT_REC]: ({ win }) => ({ win }),
  [ExpeditionMsg.ENEMY_REC]: ({ sideB }) => ({ sideB }),
  [ExpeditionMsg.GET_VIDEO_REC]: ({ list }) => ({ list }),
  [TowerMsg.RECORD_REC]: recordList,
  [RaceTowerMsg.RECORD_REC]: recordList,
}

test('a server may leave out what the client has asked for, and what it tells in other messages', () => {
  const player = enterWorld(),
    { send } = player,
    [{ idHex }] = GameData.getIns().bag.hero.list
  // `send` was taken off the player, so `call` has to give it back its `this`. An id without an
  // entry in `least` keeps its body, such as the `LEVEL_EXP_REC` that `atLevel` sends next.
  player.send = (id: MsgId, body?: unknown) => send.call(player, id, (least[id] as (body: unknown) => never)?.(body) ?? body)
  atLevel(60)

  LogicModule.sendMsg(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId: FuncId.EXPEDITION, heroIdHex: idHex! })
  player.enter()
  const aid = ExpeditionAidMan.getIns()
  aid.openUI()
  expect([aid.checkAidHero(idHex!), aid.uiView.listAidMe.array!.length > 0]).toEqual([true, true])
  aid.closeUI()

  LogicModule.sendMsg(ExpeditionMsg.DIFF_CHOSE_REQ, { difficulty: 1 })
  ExpeditionDetailMan.getIns().show(1)
  ExpeditionVideoMan.getIns().show(1)
  pass(16)
  expect(ExpeditionDetailMan.getIns().uiView.listHero.array).toHaveLength(5)
  expect(ExpeditionVideoMan.getIns().uiView.recordList.array).not.toEqual([])

  for (const type of [0, 1]) {
    const [{ tpl }] = TowerFloorList.getIns().getCurShowList(type, 1)
    TowerDetailMan.getIns().show(tpl, type)
    TowerVideoMan.getIns().show(tpl, type)
    pass(16)
    const rows = TowerVideoMan.getIns().uiView.towerList.array!
    expect(rows.map(({ value }) => value)).toEqual(['', ''])
    // The name comes from `owner`, which is why `holder` keeps it: the label and the first row of
    // the videos must agree on who was fastest.
    expect(textOf(TowerDetailMan.getIns().uiView.labFast)).toBe(rows[0].owner.profile.name)
  }

  // The reply to this fight is cut down to `win`, and the screen of its result must open all the
  // same.
  Managers.learnFromMan.fightTo(FriendStore.getFriendData().list[0].it._idHex, player.srvCode)
  Managers.battleMan.skip()
  expect(PVPViFaMan.getIns().isOpen).toBe(true)
})
