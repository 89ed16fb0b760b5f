/*
 * Checks which reports ReportMan and report() send to the platform, when, and with what fields.
 * Each test begins with a new ReportMan and the complete data of a role; tell() then sends the
 * commands that announce changes, and the reports land in an array. GameData is shared, so
 * beforeEach writes back the name and strength that tests take away.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type CmdName, GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { LogicModule } from '../../frame/LogicModule'
import { Logger } from '../../frame/Logger'
import { NativeBridge, type NativeShell } from '../../frame/NativeBridge'
import type { PlatformReport } from '../../frame/Palisor'
import { PlatformCode } from '../../frame/def/PlatformCode'
import { ReportMan } from './ReportMan'
import { Occasion, report } from './report'

let reports: PlatformReport[]
const data = GameData.getIns()
/**
 * Empties the array as it reads, so each call gives only what came since the last one.
 */
const kinds = () => reports.splice(0).map(r => r.datatype)
const tell = (name: CmdName, first?: true) => LogicModule.exeCmd(name as 'levelChange', first)

beforeEach(() => {
  reports = []
  vi.spyOn(Logger, 'log').mockReturnValue()
  vi.stubGlobal('Palisor', { save: (report: PlatformReport) => reports.push(report) })
  Object.assign(GlobalConfig, { platform: PlatformCode.MORLAN, isNative: false })
  LogicModule.getIns().init()
  new ReportMan()
  Object.assign(data, { masterCreated: true, zoneIndex: 3, zoneName: '三区' })
  Object.assign(data.master, { idHex: 'ab', level: 1, cp: 900, vip: 0, archive: { createTime: 1500, loginDays: 1 } })
  data.master.profile.name = '哪吒'
  data.master.wallet.m1 = 50
})

test('a role that exists logs in once, when all is known of it, and is reported at every later level', () => {
  data.master.profile.name = ''
  // The first level that is told is no level-up, and without a name the login isn't reported
  // either.
  tell(GameCmd.LEVEL_CHANGE, true)
  tell(GameCmd.ARCHIVE_CHANGE)
  expect(kinds()).toEqual([])
  data.master.profile.name = '哪吒'
  tell(GameCmd.PROFILE_CHANGE)
  // The login has gone out with the name, so this change adds nothing.
  tell(GameCmd.M1_CHANGE)
  tell(GameCmd.LEVEL_CHANGE)
  tell(GameCmd.LEVEL_CHANGE)
  expect(kinds()).toEqual([Occasion.SRV_LOGIN, Occasion.LEVEL_UP, Occasion.LEVEL_UP])
})

test('a new role is reported as made and as logged in, in the order in which its data became complete', () => {
  tell(GameCmd.CREATE_MASATER_SUCC)
  tell(GameCmd.CREATE_MASATER_SUCC)
  expect(kinds()).toEqual([Occasion.CREATE_ROLE, Occasion.SRV_LOGIN])
  LogicModule.getIns().init()
  new ReportMan()
  // The login doesn't wait for the strength, but the report of the new role does, so here their
  // order turns round.
  data.master.cp = undefined!
  tell(GameCmd.CREATE_MASATER_SUCC)
  data.master.cp = 900
  tell(GameCmd.CP_CHANGE)
  expect(kinds()).toEqual([Occasion.SRV_LOGIN, Occasion.CREATE_ROLE])
})

test('what a page and a native shell are told', () => {
  const zone = { serverindex: '3', serverid: '3', servername: '三区' }
  // A choice of server carries no role, though its data is known here.
  report(Occasion.SRV_SELECT)
  report(Occasion.SRV_LOGIN)
  expect(reports.splice(0)).toEqual([
    { datatype: 1, ...zone, roleid: '', rolename: '', rolelevel: '', fightvalue: '' },
    { datatype: 3, ...zone, roleid: 'ab', rolename: '哪吒', rolelevel: '1', fightvalue: '900' },
  ])
  GlobalConfig.isNative = true
  NativeBridge.shell = { platform: { save: (report: PlatformReport) => reports.push(report) } } as unknown as NativeShell
  // Milliseconds become seconds, rounded up: 2001 gives 3, and the 1500 of createTime gives 2.
  data.serverTime = 2001
  report(Occasion.LEVEL_UP)
  const role = { roleID: 'ab', roleName: '哪吒', roleLevel: '1', roleCombatVal: '900', vip: '0', moneynum: '50', roleCreateTime: '2' }
  expect(reports.splice(0)).toEqual([{ type: 4, ...zone, ...role, levelChangeTime: '3' }])
  GlobalConfig.platform = PlatformCode.DEVELOP
  report(Occasion.LEVEL_UP)
  expect(reports).toEqual([])
})
