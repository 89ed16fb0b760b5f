/** For tools and tests that drive the page from outside; players never load it. */
import * as engine from '../engine'
import { BaseMan } from '../frame/BaseMan'
import { GameData } from '../frame/GameData'
import { LogicModule } from '../frame/LogicModule'
import { ScreenAdapter } from '../frame/ScreenAdapter'
import { Screens } from '../frame/Screens'
import { ItemUtil } from '../frame/util/ItemUtil'
import { BattlePlotMan } from '../play/battle/stage/BattlePlotMan'
import { ExplainTipsMan } from '../play/common/ExplainTipsMan'
import { LevelUpResultMan } from '../play/common/LevelUpResultMan'
import { MsgBoxMan } from '../play/common/MsgBoxMan'
import { PreviewRwdTipMan } from '../play/common/PreviewRwdTipMan'
import { RewardPreviewMan } from '../play/common/RewardPreviewMan'
import { HeroAttrDetailMan } from '../play/hero/HeroAttrDetailMan'
import { HeroDetailMan } from '../play/hero/HeroDetailMan'
import { HeroNewSkillMan } from '../play/hero/HeroNewSkillMan'
import { HeroTJDetailMan } from '../play/hero/HeroTJDetailMan'
import { HeroUpGradeMan } from '../play/hero/HeroUpGradeMan'
import { HeroUpGradeSuccMan } from '../play/hero/HeroUpGradeSuccMan'
import { HeroUtil } from '../play/hero/HeroUtil'
import { Managers } from '../play/Managers'
import { AddCPMan } from '../play/master/AddCPMan'
import { LevelUpMan } from '../play/master/LevelUpMan'
import { GonggaoMan } from '../play/notice/GonggaoMan'
import { WeChat1Man } from '../play/notice/WeChat1Man'
import { WeChatMan } from '../play/notice/WeChatMan'
import { PropGetInfoMan } from '../play/prop/PropGetInfoMan'
import { ExchangeBuyMan } from '../play/shop/ExchangeBuyMan'
import { BattleMsg, MasterMsg } from '../protocol'
import { ui } from '../ui'
import * as measure from './measure'
import { samples as sheets } from './samples'

const ANNOUNCEMENT =
  '服务器将于今晚23点进行例行维护，预计持续两小时，期间无法登录游戏。\n\n更新内容：\n1.新增英雄“夜罗”\n2.优化通天塔的层数显示\n3.修复若干问题\n\n维护结束后，补偿将通过邮件发放，感谢各位上仙的理解与支持！'
/**
 * Read in three ways below, by `splitStr2Arr`, `showByStr` and `parseItemStr`, so a change has to
 * suit them all.
 */
const REWARDS = '0:1:200#0:0:125000#3:100022:5#1:100108:1#2:1020:1#6:35:1'

/**
 * The first hero in the order of `HeroUtil.sort` that is no fetter hero and whose template has
 * more than 9 stars. The player must own one: without it this is undefined, and the samples that
 * read `idHex` or call `as` on it throw.
 */
const strongest = () => HeroUtil.sort(GameData.getIns().bag.hero.list).find(hero => !hero.isFetterHero && hero.baseTpl.star > 9)!

/** How to open the popups that show something given. */
const samples: Record<string, () => void> = {
  AddCP: () => AddCPMan.getIns().show(12480, 1356),
  // the round of the showcase in which both artifacts strike, as soon as the server has sent it
  Battle() {
    Managers.battleTestMan.openUI()
    // Registered before the request goes out, so that the answer finds its listener. The round can
    // only be chosen once the battle's data are there.
    LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, Managers, () => Managers.battleMan.goRound(2))
    LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
  },
  ComRwd: () => Managers.comRwdMan.show(ItemUtil.splitStr2Arr(REWARDS)),
  ExplainTips: () => ExplainTipsMan.showById(126),
  // as a new player meets it
  Guide: () => {
    // Emptied before the message is raised, so that whoever acts on it finds no notes of earlier
    // steps.
    GameData.getIns().master.noteBook = {}
    LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
  },
  HeroAttr: () => HeroAttrDetailMan.getIns().show(strongest()),
  HeroDetail: () => HeroDetailMan.getIns().openByHero(strongest().idHex),
  // The same hero is compared with itself at grades 1 and 2, so its template has to gain a skill
  // between the two.
  HeroNewSkill: () => HeroNewSkillMan.getIns().show(HeroUtil.getNewSkill(strongest().as({ grade: 1 }), strongest().as({ grade: 2 }))!),
  HeroTJDetail() {
    // The hero screen has to be opened first, since the array handed over in the next line is the
    // one that its list holds.
    Managers.heroMan.openByType(1)
    HeroTJDetailMan.getIns().openByHero(Managers.heroMan.uiView.list1Hero.array!, 3)
  },
  HeroUpGrade: () => HeroUpGradeMan.getIns().show(strongest().as({ grade: 1 })),
  HeroUpGradeSucc: () => HeroUpGradeSuccMan.getIns().show(strongest().idHex!, 2, 3),
  LevelUp: () => LevelUpMan.getIns().show({ oldLevel: 9, newLevel: 10, rwd: '0:1:50#0:0:20000#3:100001:20' }),
  MsgBox: () => MsgBoxMan.show('是否花费<span style="color:#398f00">100元宝</span>购买一次挑战次数？<br>今日剩余购买次数：3'),
  Plot: () => BattlePlotMan.getIns().showPlot([{ pic: 'heroPic1', content: '前方便是魔族的地界，诸位当心。' }], () => {}),
  PreviewAwdWin: () => RewardPreviewMan.getIns().showByStr(REWARDS),
  // The tip is given the city's shop button as well, so the city's view must exist by then.
  PreviewRwdTip: () => PreviewRwdTipMan.getIns().show(ItemUtil.parseItemStr(REWARDS), Managers.mainCityMan.uiView.btnShop),
  PropGetInfo: () => PropGetInfoMan.getIns().showGetInfoDetail(100022, 3),
  ShopBuy: () =>
    ExchangeBuyMan.getIns().showBuyDetail(ItemUtil.parseItemStr('3:100022:1'), 8, ItemUtil.parseItemStr('0:1:1'), 120, 800, () => {}),
  Notice: () => Managers.noticeMan.announce(ANNOUNCEMENT),
  Upgrad: () =>
    LevelUpResultMan.getIns().openUpUi(
      LevelUpResultMan.getShowData('玄武图腾', 12, 13, [
        { type: 1, value: 20654, nextValue: 21480 },
        { type: 3, value: 1865, nextValue: 1932 },
      ]),
    ),
  WeChat: () => WeChatMan.getIns().openUI(),
  WeChat1: () => WeChat1Man.getIns().openUI(),
  gonggao: () => GonggaoMan.getIns().openUI(),
}

/** Bare layouts that were opened. */
const bare: engine.Sprite[] = []

/** Opens a screen by its name: as the game would, or its bare layout where nobody drives it. */
function openScreen(name: string): void {
  // Managers are searched by `uiClass`, but a sample of the same name goes first: its popup needs
  // something to show, which a plain `openUI` would not hand over. Only a name with neither gets
  // its bare layout.
  const man = Object.values(Managers).find(m => m instanceof BaseMan && m.uiClass === name) as BaseMan | undefined
  if (samples[name]) samples[name]()
  else if (man) man.openUI()
  else {
    // The name is a key of `ui` without its last two letters, as `screens` lists them: `PrefaceUI`
    // is listed as `Preface`, and the ending is put back here. Index 0 places the view before the
    // layer's other children.
    const view = ScreenAdapter.layers[1].addChildAt(engine.buildView(ui[`${name}UI` as keyof typeof ui]), 0)
    // No manager knows this view, so `clear` can only find it through this list.
    bare.push(view)
    // Fills the layout with sample content where there is some; any other layout stays as it was
    // built.
    sheets[name as keyof typeof sheets]?.(view as never)
  }
}

/** Leaves the city alone on the screen. */
function clear(): void {
  // `splice(0)` empties the list as it hands the views over, so a second `clear` does not dispose
  // of them again.
  for (const view of bare.splice(0)) view.dispose()
  const { topBarMan, bottomBarMan, mainCityMan, guideMan } = Managers
  // The guide is left through its own skip button, as a player would do it, so its own handler
  // does the ending, before the other screens are closed.
  if (guideMan.isOpen) tap(guideMan.uiView.btnSkip)
  const hub: unknown[] = [topBarMan, bottomBarMan, mainCityMan]
  // The two bars and the city belong together and stay; whatever else is open goes.
  for (const screen of Screens.open) if (!hub.includes(screen)) screen.closeUI()
  // Asked for in any case, as the city may not have been among the open screens.
  mainCityMan.openUI()
}

/** Skips the opening story. A name has six characters at most. */
function createRole(): void {
  // The remainder is 0 to 99999, so the name is one character and at most five digits: a time
  // ending in 12345 gives `试12345`. The digits repeat every 100 seconds.
  LogicModule.sendMsg(MasterMsg.CREATE_MASTER_REQ, { name: `试${Date.now() % 1e5}`, gender: 0 })
}

/** Taps the middle of a node, whatever lies there. */
function tap(node: engine.Sprite): void {
  // The input takes stage coordinates, so the middle is converted from the node's own: for a node
  // of 100 by 40 it is the point (50, 20) in it.
  const { x, y } = node.localToStage(node.width / 2, node.height / 2)
  // This goes past the canvas and its listeners. So the press carries no second argument, which a
  // real finger's does, and the stage is not stepped before the release.
  engine.stage.input.press(x, y)
  engine.stage.input.release(x, y)
}

/** All texts that a node and what is inside show. */
function textOf(node: engine.Sprite): string {
  const own = 'text' in node ? String(node.text) : ''
  // An invisible node hides the texts of all its children too. Siblings are parted by a space, but
  // a node's own text is not parted from its first child's: `a` with the children `b` and `c`
  // gives `ab c`.
  return node.visible ? own + node.children.map(textOf).join(' ') : ''
}

export const workbench = {
  engine,
  GameData,
  LogicModule,
  Managers,
  Screens,
  clear,
  createRole,
  measure,
  openScreen,
  tap,
  textOf,
  /** Screens that can be opened by name. */
  screens: Object.keys(ui).map(name => name.slice(0, -2)),
}

// The page's tools reach everything through this one global name. It appears only after `index.ts`
// has seen a first screen or alert, so they have to wait for it.
Object.assign(globalThis, { workbench })
