/*
 * Checks that hero popups close by themselves once what they offer has become impossible or is
 * already done. Both tests work in one entered world and share its player and bag, so what the
 * first does to the heroes still holds in the second. Each opens popups, makes sure that they are
 * open, changes the hero or the bag beneath them, lets frames pass and looks again.
 */
import { expect, test } from 'vitest'
import { dismiss, heroesOf } from '../../../sandbox/server/hero/hero'
import { atLevel, enterWorld, pass, tap } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { ForgeMsg, HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { ForgeSynthesisMan } from '../forge/ForgeSynthesisMan'
import { RuneChooseMan } from '../rune/RuneChooseMan'
import { Heroback1 } from '../sacrifice/Heroback1'
import { SacrificeHero } from '../sacrifice/SacrificeHero'
import { LihuiMan } from '../skinWear/LihuiMan'
import { HeroFairyOnMan } from './fairy/HeroFairyOnMan'
import { HeroChongShengMan } from './HeroChongShengMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroEquipOnMan } from './HeroEquipOnMan'
import { HeroMaterialMan } from './HeroMaterialMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroyokeMan } from './HeroyokeMan'
import { TalentUpMan } from './talent/TalentUpMan'

const player = enterWorld(),
  { bag } = GameData.getIns(),
  { hero } = bag

test('a popup closes when its hero has gone', () => {
  // The hero needs a talent in slot 0, as the talent popup below is opened for that slot.
  const gone = hero.list.find(({ baseTpl, talentDic }) => baseTpl.name === '玄烛' && talentDic[0])!,
    popups = [
      [HeroUpGradeMan.getIns(), () => HeroUpGradeMan.getIns().show(gone)],
      [HeroChongShengMan.getIns(), () => HeroChongShengMan.getIns().show(gone)],
      [HeroEquipOnMan.getIns(), () => HeroEquipOnMan.getIns().show(null, 1, gone)],
      [HeroyokeMan.getIns(), () => HeroyokeMan.getIns().show(0, gone)],
      [TalentUpMan.getIns(), () => TalentUpMan.getIns().show(0, gone)],
      [RuneChooseMan.getIns(), () => RuneChooseMan.getIns().show(1, gone.idHex!)],
      [HeroFairyOnMan.getIns(), () => HeroFairyOnMan.getIns().show(1, gone.idHex!)],
      [LihuiMan.getIns(), () => LihuiMan.getIns().show(gone)],
      [SacrificeHero.getIns(), () => SacrificeHero.getIns().show({ [gone.idHex!]: gone })],
    ] as const
  for (const [, open] of popups) open()
  // Without this check, a popup that never opened would pass the last one as closed.
  expect(popups.map(([{ isOpen }]) => isOpen)).toEqual(popups.map(() => true))
  // The hero is taken from the player's role on the sandbox server, matched by id, and not from
  // the client's bag directly.
  dismiss(
    player,
    heroesOf(player.role).filter(({ _idHex }) => _idHex === gone.idHex),
  )
  // what lies under a full screen is drawn when that has closed
  for (let i = 0; i < 2; i++) pass(16)
  expect(popups.map(([{ isOpen }]) => isOpen)).toEqual(popups.map(() => false))
})

test('a popup closes when the late answer to an earlier tap has done what it offers', () => {
  atLevel(60)
  // Stars tell apart heroes of the same name: only one with 5 or 10 will do.
  const [young, strong] = ['青岚', '沧澜'].map(
      name => hero.list.find(({ baseTpl }) => baseTpl.name === name && [5, 10].includes(baseTpl.star))!,
    ),
    [fallen] = TplMan.getTplInfo(TplName.HERO, null, { protoId: strong.baseTpl.protoId, star: 9 })!,
    become = (_idHex: string, change: object) => LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex, ...change }),
    detail = HeroDetailMan.getIns()
  // The hero's screen has to be open on this tab before the loop, because the first case taps a
  // cost cell in it.
  detail.openByHero(young.idHex)
  detail.uiView.tabType.selectedIndex = 1
  // Goes one step past opening: the tap on btnSure may bring up a question, which has to vanish
  // too when the hero falls.
  const askForFall = () => {
    Heroback1.getIns().show(strong.idHex!)
    tap(Heroback1.getIns().uiView.btnSure)
  }
  // Each case names a popup, a way to open it and the change that makes it pointless. Opening and
  // changing are functions, so they read the heroes when their turn comes: the third case adds 1
  // to the grade that young has by then, after the first has raised his stars.
  const cases = [
    [HeroMaterialMan, () => tap(detail.uiView.list1Cost1.getCell(0)!), () => become(young.idHex!, { tid: young.baseTpl.nextStarId })],
    [Heroback1, askForFall, () => become(strong.idHex!, { tid: fallen.id })],
    [HeroUpGradeMan, () => HeroUpGradeMan.getIns().show(young), () => become(young.idHex!, { grade: young.grade + 1 })],
    [
      HeroEquipOnMan,
      () => HeroEquipOnMan.getIns().show(null, 1, young),
      () => LogicModule.sendMsg(HeroMsg.EQUIP_ON_REQ, { heroIdHex: young.idHex!, equipIdHexList: [bag.equip.list[0]._idHex] }),
    ],
    [ForgeSynthesisMan, () => ForgeSynthesisMan.getIns().openOneKey(1), () => LogicModule.sendMsg(ForgeMsg.FORGE_ONEKEY, { type: 1 })],
  ] as const
  for (const [Popup, open, change] of cases) {
    open()
    pass(16)
    // Noted before the change, since afterwards the popup should no longer be open.
    const was = Popup.getIns().isOpen
    change()
    pass(16)
    // A message box still asking counts as open. The name is compared with itself only so that a
    // failure shows which popup it was.
    expect([Popup.name, was, Popup.getIns().isOpen || MsgBoxMan.isAsking]).toEqual([Popup.name, true, false])
  }
})
