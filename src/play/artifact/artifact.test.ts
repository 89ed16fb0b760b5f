/*
 * Plays through the artifact screens in one sandbox world and compares what they show with the
 * store and the server side. The tests share that world and depend on their order: the first
 * unlocks artifact 1, the fourth unlocks 2 to 5, and the later ones build on that. Time moves
 * through pass, and a fixed random value makes the level steps predictable.
 */
import { expect, test, vi } from 'vitest'
import { fighter } from '../../../sandbox/server/battle/fighter'
import { sideOf } from '../../../sandbox/server/battle/sides'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { BattleMsg, TaskMsg, ArtifactMsg, type ArtifactRecord, type HeroRecord } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { LevelUpResultMan } from '../common/LevelUpResultMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { PositionStore } from '../position/PositionStore'
import { ArtifactAllMan } from './ArtifactAllMan'
import { ArtifactGetMan } from './ArtifactGetMan'
import { ArtifactReplaceMan } from './ArtifactReplaceMan'
import { ArtifactSealMan } from './ArtifactSealMan'
import { ArtifactStore } from './ArtifactStore'

const { role } = enterWorld(),
  { bag, master } = GameData.getIns(),
  { artifactMan, bottomBarMan, comRwdMan, mainCityMan, noticeMan } = Managers,
  result = LevelUpResultMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
/** Closes one celebration after the other. */
const celebrate = () => {
  const seen: string[] = []
  // Closing one window can let the next one open, so the reward and unlock windows stand in the
  // list twice, and time passes after each. The names of those found open are returned in that
  // order.
  for (const man of [LevelUpMan.getIns(), comRwdMan, ArtifactGetMan.getIns(), comRwdMan, ArtifactGetMan.getIns(), result]) {
    if (man.isOpen) seen.push(man.uiClass!)
    man.closeUI()
    pass(16)
  }
  return seen
}

test('an artifact unlocks by itself when its tasks are claimed, and the next one shows', () => {
  artifactMan.openUI()
  // Before the required level the screen stays shut, and the notice names level 25.
  expect([artifactMan.isOpen, notice.mock.lastCall![0]]).toEqual([false, expect.stringContaining('25级')])
  gm('level', '25')
  gm('all')
  celebrate()
  artifactMan.openUI()
  const { artifactList, getInfoPctLab, artifactNameLab, btnLeft, btnRight } = artifactMan.uiView
  expect(artifactList.children.map(textOf)).toEqual([
    expect.stringMatching(/^5 主角达到25级\(25\/25\) 领取$/),
    expect.stringMatching(/15名英雄\(15\/15\) 领取$/),
    expect.stringMatching(/合成5件装备\(0\/5\) 前往$/),
  ])
  gm('finish')
  // Here i is the cell to tap and claimed is the count expected afterwards, so cell 0 leads to 1
  // of 3.
  for (const [i, claimed] of [1, 2].entries()) {
    tap(artifactList.getCell(i)!.getChildByName('btnGet')!)
    celebrate()
    expect(textOf(getInfoPctLab)).toContain(`（${claimed}/3）`)
  }
  tap(artifactList.getCell(2)!.getChildByName('btnGet')!)
  // The third claim is enough: the test sends no request of its own to unlock, and the unlock
  // window follows the reward.
  expect(celebrate()).toEqual(['ComRwd', 'ArtifactGet'])
  // The screen has moved on to the locked second artifact, whose name carries no level. It is as
  // far right as one can go.
  expect([artifactNameLab.text, btnLeft.disabled, btnRight.disabled]).toEqual(['镇妖塔', false, true])
  tap(btnLeft)
  expect([artifactNameLab.text, artifactMan.uiView.artifactHasGot.visible, btnRight.disabled]).toEqual(['乾坤鼎 Lv.1', true, false])
  const all = ArtifactAllMan.getIns()
  tap(artifactMan.uiView.btnShow)
  // Grids count from 0, so this is the third artifact. The second is still locked, so the list
  // stays open and a notice explains why; the second itself can be chosen.
  tap(all.uiView.artifactGrid2)
  expect([all.isOpen, notice.mock.lastCall]).toEqual([true, ['上一级还未激活']])
  tap(all.uiView.artifactGrid1)
  expect([all.isOpen, artifactNameLab.text]).toEqual([false, '镇妖塔'])
})

test('while some are locked, the way in leads to the next of them', () => {
  // Leaves the screen on an unlocked artifact first, so that the button must find the locked one
  // by itself.
  artifactMan.openUiTid(1)
  mainCityMan.openUI()
  bottomBarMan.openUI()
  tap(bottomBarMan.uiView.btnArtifact)
  expect(artifactMan.uiView.artifactNameLab.text).toBe('镇妖塔')
})

test('the line-up’s artifact counts for each of its heroes, here as on the server', () => {
  const line = PositionStore.getPosData(FuncId.ADVENTURE_BOSS)!,
    heroes = PositionStore.getAdvHeroDataArr(),
    before = HeroUtil.getCPinPosition()
  // The line-up carries nothing yet, hence -1. The callback sends the whole position again with
  // just the artifact replaced.
  ArtifactReplaceMan.getIns().openUseTid(-1, artifactTid => LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { ...line, artifactTid }))
  const cell = ArtifactReplaceMan.getIns().uiView.artifactList.getCell(0)!
  tap(cell.getChildByName('btnOk')!)
  const power = HeroUtil.getCPinPosition()
  expect(power).toBeGreaterThan(before)
  expect([master.cp, PositionStore.getArtifactTid(FuncId.ADVENTURE_BOSS)]).toEqual([power, 1])
  // Inside the line-up the server's power for each hero must equal the client's figure with
  // artifact 1; the next check compares a hero built outside it.
  expect(sideOf(role, FuncId.ADVENTURE_BOSS).heros.map(({ hero }) => hero.power)).toEqual(heroes.map(hero => HeroUtil.getCP(hero, null, 1)))
  expect(fighter(heroes[0].origin as HeroRecord, role).power).toBe(HeroUtil.getCP(heroes[0]))
  // one that is locked is left at home
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { ...line, artifactTid: 4 })
  // The request is answered with no artifact at all, so the one carried before is gone too.
  expect(PositionStore.getArtifactTid(FuncId.ADVENTURE_BOSS)).toBe(-1)
})

test('one key raises the level until it rises, and whatever else happens ends it', () => {
  const claimAll = (artifact: number) => {
    gm('finish')
    // Each artifact has three tasks with consecutive ids: artifact 2 has 4, 5 and 6.
    for (const task of [1, 2, 3]) LogicModule.sendMsg(TaskMsg.TASK_ONE_GET, { funcId: FuncId.ARTIFACT, taskId: (artifact - 1) * 3 + task })
    LogicModule.sendMsg(ArtifactMsg.ARTIFACT_ENABELE_ASK, { tid: artifact })
  }
  for (const artifact of [2, 3, 4, 5]) claimAll(artifact)
  // Four artifacts unlocked at once leave many windows waiting, more than one round closes.
  for (let i = 0; i < 8; i++) celebrate()
  artifactMan.openUiTid(1)
  const { btnUpLevelOneKey, upTabType, btnRight, btnRedo, upLevelPctLab, artifactUpInfo, btnSeal } = artifactMan.uiView,
    chance = vi.spyOn(Math, 'random').mockReturnValue(0.9),
    level = () => ArtifactStore.getArtifactById(1).level
  expect([artifactUpInfo.visible, btnRedo.visible, upLevelPctLab.text]).toEqual([true, false, '0/50'])
  tap(btnUpLevelOneKey)
  // The first step is taken with the tap itself and brings 10 of the 50.
  expect([btnUpLevelOneKey.label, upLevelPctLab.text]).toEqual(['停止', '10/50'])
  // Long enough for the four further steps of 10 that reach 50. The rise then ends the run, and
  // the count begins anew at 0/100.
  pass(2100)
  expect([btnUpLevelOneKey.label, level(), upLevelPctLab.text, btnRedo.visible]).toEqual(['一键升级', 2, '0/100', true])
  expect([result.isOpen, result.uiView.title.text]).toEqual([true, '乾坤鼎'])
  result.closeUI()
  pass(16)

  const wish = () => ArtifactStore.getArtifactById(1).levelWishValue
  const ends: [why: string, end: () => void][] = [
    ['the button again', () => tap(btnUpLevelOneKey)],
    ['the question of a reset', () => tap(btnRedo)],
    ['another tab', () => tap(upTabType.getChildByName('item1')!)],
    ['another artifact', () => tap(btnRight)],
    ['the connection', () => LogicModule.sendCmd(GameCmd.SOCKET_CLOSE, true)],
    ['the screen', () => artifactMan.closeUI()],
    ['no more props', () => gm('pay', `3:100014:${bag.prop.getNum(100014)}`)],
  ]
  // Each way of ending starts a new run on artifact 1. Seven runs of one step add 70, which stays
  // below the 100 for the next level.
  for (const [why, end] of ends) {
    artifactMan.openUiTid(1)
    pass(16)
    tap(btnUpLevelOneKey)
    // Read after the tap, so it includes the first step. Any step after the interruption would
    // show as a difference.
    const from = wish()
    end()
    pass(16)
    pass(2000)
    expect([why, wish(), btnUpLevelOneKey.label]).toEqual([why, from, '一键升级'])
    // The question of a reset would otherwise still be open in the next round.
    MsgBoxMan.dismiss()
  }
  chance.mockRestore()
  // The last way of ending took all these props away, and later steps need them again.
  gm('gain', '3:100014:100')
  celebrate()

  const seal = ArtifactSealMan.getIns()
  artifactMan.openUiTid(1)
  tap(btnSeal)
  expect([seal.uiView.useNumLab.text, seal.uiView.subAndAdd.nowNum]).toEqual(['当前已使用:0/4', 4])
  tap(seal.uiView.btnUse)
  tap(btnSeal)
  // Four seals give 2000, thus 500 each. With the limit reached the counter stands at 0, and the
  // next tap on the button just closes the window.
  expect([seal.uiView.useNumLab.text, textOf(seal.uiView.attr0), seal.uiView.subAndAdd.nowNum]).toEqual(['当前已使用:4/4', '生命 +2000', 0])
  tap(seal.uiView.btnUse)

  // a reset returns every prop that was used
  const asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => (callBack as (sure: boolean) => void)(true)),
    owned = bag.prop.getNum(100014),
    seals = bag.prop.getNum(100016)
  tap(btnRedo)
  expect(asked.mock.lastCall!.slice(2)).toEqual(['提示', '确定', '取消', 5])
  // Five steps for the rise and one for each of the seven runs make 12 props, and the four seals
  // come back as well.
  expect([level(), bag.prop.getNum(100014) - owned, bag.prop.getNum(100016) - seals]).toEqual([1, 12, 4])
  asked.mockRestore()
})

test('whoever turns to another artifact before the answer hears which one has risen', () => {
  const { btnUpLevel, btnRight } = artifactMan.uiView,
    chance = vi.spyOn(Math, 'random').mockReturnValue(0.9)
  celebrate()
  // After the reset these four steps bring artifact 1 to 40 of 50, so that the next one makes it
  // rise.
  for (let i = 0; i < 4; i++) tap(btnUpLevel)
  answerLate()
  // The rise of artifact 1 is still unanswered when the screen turns to artifact 2 and asks for a
  // step there. The result must name the first.
  for (const button of [btnUpLevel, btnRight, btnUpLevel]) tap(button)
  pass(500)
  answerLate(0)
  chance.mockRestore()
  expect([result.isOpen, result.uiView.title.text]).toEqual([true, '乾坤鼎'])
  celebrate()
})

test('what an artifact is worth: its level, its seals, and the skill levels that it has reached', () => {
  // Refinement is set to 2 but does not appear in the sums, since it raises the skill's damage and
  // not these attributes.
  const own: ArtifactRecord = { tid: 2, enabled: true, level: 3, levelWishValue: 0, skillLevel: 6, refineLevel: 2, sealNum: 2 },
    cases: [record: Partial<ArtifactRecord>, attrs: [number, number][]][] = [
      [{}, [[1, 3400], [3, 340], [7, 200], [1003, 300]]], // biome-ignore format: one line reads better
      [{ skillLevel: 2, sealNum: 0 }, [[1, 2400], [3, 240]]], // biome-ignore format: one line reads better
      [{ enabled: false }, []],
    ]
  for (const [record, attrs] of cases) {
    // Writes straight into the client's store, so after the last case artifact 2 counts as locked
    // there.
    ArtifactStore.updateItem({ ...own, ...record })
    expect(ArtifactStore.getArtifactCpAttr(2).map(({ type, value }) => [type, value])).toEqual(attrs)
  }
  // Ids without a record fall back to the untouched one, which is not enabled, and so give an
  // empty list.
  for (const tid of [-1, 0, 9]) expect(ArtifactStore.getArtifactCpAttr(tid)).toEqual([])
  expect(ArtifactStore.getArtifactName(1, 5, 2)).toBe('乾坤鼎 Lv.5+2')
  expect(bottomBarMan.uiView.dotArtifact.visible).toBe(true)
})
