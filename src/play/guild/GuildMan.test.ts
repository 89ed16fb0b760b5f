/*
 * Checks that the screens follow the player's place in a guild: joining, promotion, removal, and
 * losses noticed after a reconnection. The gm commands change the sandbox server, and the tests
 * look at what opens, closes or moves on the client. Tests that need a guild first put the player
 * into one with guildPost. The table at the end tries the rules of mayInGuild alone.
 */
import { expect, test, vi } from 'vitest'
import { guildOf } from '../../../sandbox/server/guild/guilds'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { Screens } from '../../frame/Screens'
import { mayInGuild } from '../../protocol'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { GuildMemberMan } from './GuildMemberMan'
import { MyGuildStore } from './MyGuildStore'
import * as samples from './samples'

const player = enterWorld(),
  { guildMan: man, bottomBarMan, mainCityMan } = Managers,
  tab = () => bottomBarMan.uiView.tabEnter.selectedIndex
bottomBarMan.openUI()
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)

/** Buttons that show, of those that not everybody needs. */
const pens = () => [man.uiView.btnChangeName, man.uiView.btnInfoEdit].map(({ visible }) => visible)

test('the guild tab leads a member to the hub, whose pens serve leaders; whoever is removed stands in the city', () => {
  gm('guildPost', 0)
  tap(bottomBarMan.uiView.btnGuild)
  pass(16)
  expect([textOf(man.uiView), tab(), pens()]).toEqual([
    expect.stringContaining('名称: 万剑宗 掌门: 长安狐 等级: 6级 经验: 700/30000 成员: 11/15'),
    4,
    [false, false],
  ])
  tap(man.uiView.btnClose)
  expect([mainCityMan.isOpen, tab()]).toEqual([true, 0])
  tap(bottomBarMan.uiView.btnGuild)
  // The hub is open during these changes, so the pens have to follow the new position without its
  // being opened again.
  gm('guildPost', 1)
  expect(pens()).toEqual([false, true])
  gm('guildPost', 2)
  expect([pens(), man.uiView.guildMasterNameLab.text]).toEqual([[true, true], GameData.getIns().master.name])
  // The highest level has no experience to reach, so a text replaces the numbers.
  gm('guildLevel', 20)
  expect(man.uiView.guildExpLab.text).toBe('已满级')

  gm('guildFire')
  pass(16)
  expect([man.isOpen, mainCityMan.isOpen, tab()]).toEqual([false, true, 0])
  expect([MyGuildStore.hasGuild(), MyGuildStore.getMyGuildData(), MyGuildStore.myPosition]).toEqual([false, undefined, 0])
})

test('a guild that was lost with the connection is gone when that is back; a first login moves nobody', () => {
  gm('guildPost', 0)
  man.openUI()
  pass(16)
  // Removes him on the server without a message to the client, which learns of it when the player
  // enters again.
  delete guildOf(player.role)!.members[player.role._idHex]
  player.enter()
  pass(16)
  expect([man.isOpen, mainCityMan.isOpen, MyGuildStore.hasGuild()]).toEqual([false, true, false])
  const moved = vi.spyOn(mainCityMan, 'openUI')
  // Puts the store back to the state before any guild was heard of, so entering counts as a first
  // login and must not open the city.
  MyGuildStore.myGuildIdHex = undefined
  player.enter()
  expect(moved).not.toHaveBeenCalled()
})

test('whoever is sent away or accepted stays at what he looks at, and finds the city, or the hub, behind it', () => {
  const { mailMan, chatMan, guildJoinMan } = Managers
  gm('guildPost', 0)
  for (const other of [mailMan, chatMan]) {
    man.openUI()
    other.openUI()
    gm('guildFire')
    // The hub is closed behind the other screen and the tab is back at 0, yet the other screen
    // stays open.
    expect([other.isOpen, man.isOpen, tab()]).toEqual([true, false, 0])
    other.closeUI()
    man.openUI()
    expect(guildJoinMan.isOpen).toBe(true)
    other.openUI()
    gm('guildPost', 0)
    // Accepted, but not moved yet, because something still lies over the list. The hub follows a
    // frame after that is closed.
    expect([other.isOpen, man.isOpen]).toEqual([true, false])
    other.closeUI()
    pass(16)
    expect([guildJoinMan.isOpen, man.isOpen, tab()]).toEqual([false, true, 4])
  }
})

test('whatever of the guild is open closes with it, and what it has asked, also when it was lost with the connection', () => {
  // founders have none yet, and who has won something may read it
  const { GuildJoin: _join, GuildCreate: _create, GuildSearch: _search, GuildManifesto1: _choice, ...others } = samples,
    { GuildActiveUp: _rise, GuildVitory: _result, ...popups } = others,
    left: string[] = []
  // what he has achieved so far has been told
  pass(5000)
  // Leaving asks for a confirmation, so this case covers a question left open over the popups.
  const quit = () => {
    gm('guildPost', 0)
    popups.GuildMember()
    tap(GuildMemberMan.getIns().uiView.btnQuit)
  }
  for (const [name, open] of Object.entries({ ...popups, quit })) {
    gm('guildPost', 2)
    man.openUI()
    // Each sample opens its popup over the hub; then the guild is lost behind the client's back.
    open()
    pass(300)
    const { length } = Screens.open
    delete guildOf(player.role)!.members[player.role._idHex]
    player.enter()
    pass(300)
    // Fewer than 4 open screens before the loss would mean that the popup hadn't opened and the
    // case proved nothing. More than 2 afterwards mean that something of the guild was left.
    if (length < 4 || Screens.open.length > 2) left.push(name)
  }
  expect(left).toEqual([])
})

test.each([
  // position, deed, position of the other; whether he may
  [2, 'name', undefined, true],
  [1, 'name', undefined, false],
  [1, 'info', undefined, true],
  [0, 'info', undefined, false],
  [2, 'appoint', 0, true],
  [1, 'appoint', 0, false],
  [2, 'remove', 1, true],
  [1, 'remove', 1, false],
  [1, 'remove', 0, true],
  [2, 'remove', 2, false],
  [0, 'remove', 0, false],
] as const)('position %i, %s, to %s: %s', (position, deed, to, may) => {
  expect(mayInGuild(position, deed, to)).toBe(may)
})
