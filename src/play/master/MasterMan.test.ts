/*
 * Runs MasterMan and CpMan against the real data root: after() feeds them server messages, and
 * listeners on the commands write down what was told and what the data held at that moment. The
 * data root is shared, so values stay from one call of after() to the next, and the steps within a
 * test build on each other.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { MasterMsg, CrossSrvMsg, type Bodies, type Profile, type Wallet } from '../../protocol'
import { Managers } from '../Managers'
import { CpMan } from './CpMan'
import { MasterMan } from './MasterMan'

const { master, crossSrv } = GameData.getIns(),
  showNotice = vi.fn()
// Level 2 matches the VIP level in the login data, so the 5 in "vipChange true 5" proves that the
// row was in place before the command went out.
useRows({ VIP: [{ level: 2, towerBuyTimes: 5 }] })
Object.assign(Managers, { noticeMan: { showNotice } })
new MasterMan()
new CpMan()

/** What listeners find in the data root when they hear of it. */
const found: Record<string, () => unknown> = {
  levelChange: () => master.level,
  vipChange: () => master.vipTpl?.towerBuyTimes,
  worldLevelChange: () => crossSrv.worldLevel,
  m0Change: () => master.wallet.m0,
  walletChange: () => master.wallet.m1,
  profileChange: () => master.name,
  CPChange: () => master.cp,
}
let news: string[] = []
// A line holds the command, its value and the data found, without undefined parts: "levelChange
// true 7" is a first level of 7, "levelChange 8" a later change. Zeros stay, as in "CPChange 0".
for (const name of Object.values(GameCmd))
  LogicModule.regCmd(name, found, (value?: unknown) => news.push([name, value, found[name]?.()].filter(v => v !== undefined).join(' ')))

/** Sends messages and tells the commands that follow. */
function after(messages: Partial<Bodies>): string[] {
  news = []
  // The copy keeps the samples apart from the data root, which holds on to some bodies as they
  // are, such as vipData. Ids like 2.51 are not whole-number keys, so messages run in the order
  // written.
  for (const [id, body] of Object.entries(structuredClone(messages))) LogicModule.exeMsg(id, body)
  return news
}

const login: Partial<Bodies> = {
  [MasterMsg.ID_HEX_REC]: { _idHex: 'a1' },
  [MasterMsg.PROFILE_INFO_REC]: { data: { name: '青岚', headIcon: 1 } as Profile },
  [MasterMsg.LEVEL_EXP_REC]: { level: 7, exp: 30 },
  [MasterMsg.VIP_DATA_REC]: { data: { level: 2, point: 10, gifts: [], daily: false } },
  [MasterMsg.ARCHIVE_REC]: { data: { createTime: 5000, loginDays: 3 } },
  [MasterMsg.WALLET_REC]: { data: { m0: 100, m1: 0 } as Wallet },
  [MasterMsg.CP_REC]: { cp: 0 },
  [CrossSrvMsg.CROSSSRV_DATA_REC]: { enabled: false, worldLevel: 0 },
}

test('a login, changes, and the same data once more after a lost connection', () => {
  expect(after(login)).toEqual([
    'IdHex',
    'profileChange 青岚',
    'levelChange true 7',
    'vipChange true 5',
    'vipDataChange',
    'archiveChange',
    'm0Change 100',
    'm1Change',
    'walletChange 0',
    'CPChange 0',
    'worldLevelChange true 0',
  ])
  // Experience alone sends no command, yet it must be stored.
  expect(after({ [MasterMsg.LEVEL_EXP_REC]: { level: 7, exp: 60 } })).toEqual([])
  expect(master.exp).toBe(60)
  expect(after({ [MasterMsg.WALLET_REC]: { data: { m0: 90, m1: 0 } as Wallet }, [MasterMsg.LEVEL_EXP_REC]: { level: 8, exp: 0 } })).toEqual(
    ['m0Change 90', 'walletChange 0', 'levelChange 8'],
  )
  // meanwhile the role has reached level 9, and a day has passed
  const again = { ...login, [MasterMsg.WALLET_REC]: { data: { m0: 90, m1: 0 } as Wallet }, [MasterMsg.LEVEL_EXP_REC]: { level: 9, exp: 0 } }
  // Wallet, combat power and world level are equal and stay silent. VIP data and archive are told
  // regardless, and the days go from 3 to 4.
  expect(after({ ...again, [MasterMsg.ARCHIVE_REC]: { data: { createTime: 5000, loginDays: 4 } } })).toEqual([
    'IdHex',
    'profileChange 青岚',
    'levelChange 9',
    'vipDataChange',
    'archiveChange',
    'loginDaysChange',
  ])
})

test('a role is there when the server says so, and a refused name is told', () => {
  expect(after({ [MasterMsg.CREATE_MASTER_REC]: { result: 1, note: '名字已被使用' } })).toEqual([])
  expect(showNotice.mock.calls).toEqual([['名字已被使用']])
  expect(after({ [MasterMsg.CREATE_MASTER_REC]: { result: 0, note: '' } })).toEqual(['createRoleSucc'])
  expect(GameData.getIns().masterCreated).toBe(true)
})

test('the notebook is written on both sides', () => {
  const sendMsg = vi.spyOn(LogicModule, 'sendMsg').mockReturnValue(true)
  after({ [MasterMsg.NOTE_BOOK_REC]: { data: { seen: 1 } } })
  master.writeNoteBook('firstChargeOpen', 1)
  expect([master.readNoteBook('seen'), master.readNoteBook('firstChargeOpen'), master.readNoteBook('other')]).toEqual([1, 1, undefined])
  const written = [MasterMsg.NOTE_BOOK_WRITE_REQ, { key: 'firstChargeOpen', value: 1 }]
  expect(sendMsg.mock.calls).toEqual([written])
  // the connection broke before it came there
  after({ [MasterMsg.NOTE_BOOK_REC]: { data: { seen: 2 } } })
  // The server's answer lacks firstChargeOpen, so the local value is kept and requested again,
  // while seen takes the server's 2.
  expect([master.noteBook, sendMsg.mock.calls]).toEqual([{ seen: 2, firstChargeOpen: 1 }, [written, written]])
})
