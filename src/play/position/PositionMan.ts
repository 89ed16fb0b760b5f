import { clock } from '../../engine'
import type { Hears, Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { BattleMsg, type Bodies, type LineUp } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { ArtifactStore } from '../artifact/ArtifactStore'
import { ChampionStore } from '../champion/ChampionStore'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { PositionPanelMan } from './PositionPanelMan'
import { MOST_HEROES, PositionStore } from './PositionStore'

/** The line-ups of the tabs: that of the story, and those that defend the player while he is away. */
const funcIdArr = [FuncId.ADVENTURE_BOSS, FuncId.ARENA_DEFENSE, FuncId.CHAMPION, FuncId.SKYBATTLE] as const

/** Keeps all line-ups, and sets those that stand. */
export class PositionMan extends PositionPanelMan<'Position'> {
  /** The line-ups of the tabs that were shown, as the player has changed them. */
  private tempPosDataDic: Record<number, LineUp> = {}
  /** Whose tab shows first. */
  private wanted: FuncId = FuncId.ADVENTURE_BOSS

  constructor() {
    super('Position')
  }

  /** 0 for the story. */
  openByFuncId(funcId: FuncId | 0 = 0): void {
    this.wanted = funcId || FuncId.ADVENTURE_BOSS
    this.openUI()
  }

  /** Whoever closes it, another main screen too: it stays while there is something to be saved. */
  override closeUI() {
    if (!this.isOpen) return
    const changed = Object.values(this.tempPosDataDic).filter(PositionStore.checkChange)
    if (!changed.some(({ funcId }) => funcId !== FuncId.CHAMPION || !isFixed())) return super.closeUI()
    // it may be saved in a moment
    if (this.isUnderWay(BattleMsg.POSITION_SET_REQ)) return clock.nextFrame(this, this.closeUI)
    const answer = (sure: boolean) => {
      if (sure) for (const posData of changed) this.save(posData)
      else super.closeUI()
    }
    MsgBoxMan.show('检测到您的阵容设置发生了更改，是否需要保存？', answer, '提示', '保存')
  }

  protected override hears(): Hears {
    return {
      [BattleMsg.POSITION_LIST_REC]: body => PositionStore.posDataRec(body),
      [BattleMsg.POSITION_SET_REC]: body => this.follow(body),
    }
  }

  protected override taps(): Taps<'Position'> {
    return { ...super.taps(), btnSave: () => this.save(this.posData) }
  }

  /** Asks for a whole line-up of the story, and for its artifact. */
  protected override tell() {
    const story = PositionStore.getAdvHeroDataArr(),
      lines = story.map(({ baseTpl }) => baseTpl.protoId),
      on =
        (PositionStore.getArtifactTid(FuncId.ADVENTURE_BOSS) <= 0 && ArtifactStore.haveArtifact()) ||
        (story.length < MOST_HEROES && this.data.bag.hero.list.some(({ baseTpl }) => !lines.includes(baseTpl.protoId)))
    RedDotMan.setDot(DotId.HERO_POSITION, this, on)
    RedDotMan.setDot(DotId.HERO_ENTER, DotId.HERO_POSITION, on)
  }

  protected override initUI() {
    const { tabMain } = this._ui
    super.initUI()
    tabMain.checkHandler = index => Managers.funcMan.checkFuncOpen(funcIdArr[index])
    tabMain.selectHandler = index => this.showTab(funcIdArr[index])
    for (const [i, funcId] of funcIdArr.entries()) Managers.funcMan.regFuncImg(funcId, tabMain.getChildByName(`item${i}`)!)
  }

  protected override setData() {
    const { tabMain } = this._ui,
      { wanted } = this
    this.heroList = this.data.bag.hero.list.map(heroData => ({ heroData }))
    this.tempPosDataDic = {}
    this.wanted = FuncId.ADVENTURE_BOSS
    tabMain.turnTo(Managers.funcMan.checkFuncOpen(wanted) ? funcIdArr.indexOf(wanted as (typeof funcIdArr)[number]) : 0)
  }

  /**
   * Other tabs that the player has left as they were show what is kept from now on: without a line-up of their own, that of the story.
   * The saved one is as he has made it, since then too.
   */
  private follow(body: Bodies['4.14']) {
    const tabs = Object.entries(this.tempPosDataDic),
      own = tabs.filter(([, posData]) => posData.funcId === body.data.funcId || PositionStore.checkChange(posData))
    PositionStore.posSetRec(body)
    this.tempPosDataDic = Object.fromEntries(own)
    if (this.isOpen) this.showTab(this.funcId)
  }

  private showTab(funcId: FuncId) {
    this.funcId = funcId
    this.posData = this.tempPosDataDic[funcId] ??= PositionStore.clonePosData(funcId, this.heroList)
    Screens.drawLater(this)
  }
}

/** While the championship is fought, nobody changes his line-up for it. */
const isFixed = () => [ChampionStore.P2, ChampionStore.P3].includes(ChampionStore.period as 2)
