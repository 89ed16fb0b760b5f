/*
 * Runs the map of the dungeon: a list of chapters, the mission nodes of the selected one, and its
 * star chests. The selected index of the list decides which chapter is drawn, while the progress
 * lives in MingGeFBData, which the messages heard here keep up to date. A tapped node leads
 * through pick to the mission popup. When a battle opens, showAims records the conditions met so
 * far; when its result comes, FightOwner leads to the victory or defeat screen, and the victory
 * uses that record to tell new stars from old.
 */
import { buildView } from '../../engine'
import { BaseMan, type Hears, type ScreenView, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Bodies, MingGeFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { DestinyFB2UI } from '../../ui/mingGeFB'
import { BattleFailMan } from '../battle/BattleFailMan'
import { FightOwner } from '../battle/FightOwner'
import { fillChests } from '../common/ChestCell'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { DestinyShopMan } from '../mingGe/DestinyShopMan'
import { DestinyTuJMan } from '../mingGe/DestinyTuJMan'
import { MingGePrayMan } from '../mingGe/MingGePrayMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { showChallenges } from './challenges'
import { DestinyFB1Man } from './DestinyFB1Man'
import { DestinyRankMan } from './DestinyRankMan'
import { DestinyVictoryMan } from './DestinyVictoryMan'
import type { ChapterEntry } from './MGChapterCell'
import { type Mission, MingGeFBData } from './MingGeFBData'

/** The explanation text. */
const RULES = 802
const nodes = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const
/** Where the ground of a node lies in its box. */
const FOOT = { x: 65, y: 84 }
const CLOSED = '请通关前置关卡'

/** Chapters of ten missions, each with three stars to earn, and chests for them. */
export class MingGeFBMan extends BaseMan<'DestinyFB'> {
  /** The stars of the mission before the fight that shows. */
  private before: boolean[] = []
  private readonly fights = new FightOwner<Bodies['26.4']>(this, {
    owns: funcId => funcId === FuncId.MING_GE_FB,
    ground: ({ combat }) => MingGeFBData.getBattleBg(combat),
    showResult: (result, play, closed) => {
      if (result.win) DestinyVictoryMan.getIns().show(result, play, this.before, closed)
      else BattleFailMan.getIns().show(result.funcId, play, closed)
    },
  })

  constructor() {
    super('DestinyFB')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.MING_GE_FB)
  }

  protected override hears(): Hears {
    return {
      [MingGeFBMsg.DATA_REC]: ({ data }) => MingGeFBData.setData(data),
      [MingGeFBMsg.PART_DATA_REC]: ({ playTimes }) => MingGeFBData.tries.set(playTimes),
      [MingGeFBMsg.CHAPTER_DATA_REC]: ({ id, chapter }) => MingGeFBData.setChapter(id, chapter),
      // a sweep has shown its reward already
      [MingGeFBMsg.BATTLE_RESULT_REC]: result => result.mop || this.fights.end(result),
      [GameCmd.OPEN_UI]: ({ uiName }) => uiName === 'Battle' && this.showAims(),
    }
  }

  protected override taps(): Taps<'DestinyFB'> {
    // The mission is looked up at the tap, so one set of handlers serves whichever chapter is
    // selected.
    const mission = (i: number) => () => this.pick(this.missions[i - 1])
    return {
      ...{ box1: mission(1), box2: mission(2), box3: mission(3), box4: mission(4), box5: mission(5) },
      ...{ box6: mission(6), box7: mission(7), box8: mission(8), box9: mission(9), box10: mission(10) },
      btnBuy: () => MingGeFBData.tries.buy(),
      btnTip: () => ExplainTipsMan.showById(RULES),
      btnRank: () => DestinyRankMan.getIns().openUI(),
      btnTJ: () => DestinyTuJMan.getIns().openUI(),
      btnShop: () => DestinyShopMan.getIns().openUI(),
      btnPray: () => MingGePrayMan.getIns().openUI(),
    }
  }

  override draw() {
    // The path holds x:y pairs joined by #, one for each node in order: 200:300#260:340 becomes
    // [[200, 300], [260, 340]].
    const { _ui: ui, missions } = this,
      { listChapter, progStar } = ui,
      chapter = TplMan.getTplInfo(TplName.MING_GE_FB_CHAPTER, this.chapter),
      path = TplMan.getTplInfo(TplName.MING_GE_FB_PATH, chapter?.path ?? 0),
      points = path?.points.split('#').map(point => point.split(':').map(Number)) ?? [],
      next = MingGeFBData.next?.id ?? 0,
      chests = MingGeFBData.chestsOf(this.chapter)
    // Filled before the early return, so the chapters show even if the selected one has no row or
    // path.
    listChapter.array = this.chapters
    if (!chapter || !path) return
    ui.imgPath.skin = path.pic
    for (const [i, n] of nodes.entries()) {
      const node = ui[`box${n}`],
        row = missions[i],
        [x = 0, y = 0] = points[i] ?? []
      node.visible = !!row
      if (!row) continue
      // A point at 200:300 puts the box at 135, 216, so that the ground of the node lies on the
      // point.
      node.pos(x - FOOT.x, y - FOOT.y)
      // A star makes a node cleared; without one it is next or closed, by its id. Once every
      // mission has a star, next is the last mission, which still shows as cleared because stars
      // are checked first.
      node.dataSource = { row, state: MingGeFBData.starsOf(row) ? 0 : row.id === next ? 1 : 2, icon: n === 10 ? chapter.pic : undefined }
    }
    ui.leftTimes.text = MingGeFBData.leftTimes
    ui.labStarNum.text = `${MingGeFBData.starsIn(this.chapter)}/${totalOf(missions)}`
    fillChests(
      progStar,
      [ui.boxChest0, ui.boxChest1, ui.boxChest2],
      chests.map(({ row: { star: num, rwd }, state }, index) => ({
        num,
        rwd,
        state,
        // The index counts the chests of this chapter from 0, the same numbering by which chestsOf
        // finds the claimed ones.
        claim: () => this.sendMsg(MingGeFBMsg.GET_CHEST_REQ, { chapter: this.chapter, index }),
      })),
      MingGeFBData.starsIn(this.chapter),
    )
  }

  protected override tell() {
    const isOpen = Managers.funcMan.checkFuncOpen(FuncId.MING_GE_FB, false),
      chapters = TplMan.getTplInfo(TplName.MING_GE_FB_CHAPTER) ?? []
    RedDotMan.setDot(DotId.MING_GE_FB_ENTER, this, isOpen && chapters.some(({ id }) => hasChest(id)))
  }

  protected override initUI() {
    const { listChapter, dotPray } = this._ui
    this.setLayer(0, 1, 0, 2)
    // Answers false for a closed chapter, after telling the player what is missing.
    listChapter.checkHandler = index => {
      const { isOpen } = listChapter.array![index]
      if (!isOpen) Managers.noticeMan.showNotice(CLOSED)
      return isOpen
    }
    // The guard keeps a selection made while the screen is closed from drawing.
    listChapter.selectHandler = () => this.isOpen && this.draw()
    RedDotMan.regDot(DotId.MING_GE_PRAY1, dotPray)
  }

  /** Begins at the chapter of the next mission. */
  protected override afterOpen() {
    const { listChapter } = this._ui,
      index = (MingGeFBData.next?.chapter ?? 1) - 1
    // The map starts from the progress at hand; the reply updates it through DATA_REC.
    this.sendMsg(MingGeFBMsg.DATA_REQ)
    listChapter.array = this.chapters
    listChapter.selectedIndex = index
    // Keeps the chapter before in view: chapter 3 has index 2 and scrolls to 1, while chapter 1
    // stays at 0.
    listChapter.scrollTo(Math.max(0, index - 1))
  }

  /**
   * Index 0 stands for chapter 1, so the chapter ids must run from 1 without gaps, in the order of
   * the rows.
   */
  private get chapter(): number {
    return this._ui.listChapter.selectedIndex + 1
  }

  private get missions(): Mission[] {
    return MingGeFBData.missionsOf(this.chapter)
  }

  private get chapters(): ChapterEntry[] {
    // Chapters up to that of the next mission are open; without any mission, just the first.
    const last = MingGeFBData.next?.chapter ?? 1
    return (TplMan.getTplInfo(TplName.MING_GE_FB_CHAPTER) ?? []).map(row => ({
      row,
      stars: MingGeFBData.starsIn(row.id),
      total: totalOf(MingGeFBData.missionsOf(row.id)),
      isOpen: row.id <= last,
      isDot: hasChest(row.id),
    }))
  }

  private pick(mission: Mission) {
    // Mission ids must rise along the way, as all up to the next one can be picked, earlier ones
    // for a sweep or for missing stars.
    if (mission.id <= (MingGeFBData.next?.id ?? 0)) DestinyFB1Man.getIns().showMission(mission.id)
    else Managers.noticeMan.showNotice(CLOSED)
  }

  /** Writes over a fight what it is fought for. */
  private showAims() {
    const { battleMan } = Managers,
      mission = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, battleMan.play?.origin.story?.combat ?? 0)
    // Other modes open the same battle screen, so their fights are left alone here.
    if (battleMan.funcId !== FuncId.MING_GE_FB || !mission) return
    const aims = buildView(DestinyFB2UI) as ScreenView<'DestinyFB2'>
    // Taken as the battle opens, because a chapter update may come before the result is shown, and
    // then no star would count as new.
    this.before = MingGeFBData.getChallenge(mission.chapter, mission.id)
    showChallenges(aims, mission.id, StrUtil.ON_DARK)
    battleMan.boxSlot.addChild(aims)
  }
}

/**
 * A challenge of 1:2:3 counts as three stars, so ten such missions give 30.
 */
const totalOf = (missions: Mission[]) => missions.reduce((sum, { challenge }) => sum + challenge.split(':').length, 0)
const hasChest = (chapter: number) => MingGeFBData.chestsOf(chapter).some(({ state }) => state === 1)
