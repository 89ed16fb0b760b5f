/*
 * Runs the championship window with its four tabs. Choosing a tab or a page asks the server for
 * its content and queues a drawing; the answers land in fields here or in ChampionStore, and
 * `draw` shows what is there, so it must cope with answers still under way. News of the season
 * passes through `follow`, and on a new season, period or round `renew` drops what is outdated and
 * asks again for the open tab. The championship's other popups read the same ChampionStore, which
 * is filled here.
 */
import { escapeHtml } from '../../../engine'
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { GameCmd } from '../../../frame/GameCmd'
import { Screens } from '../../../frame/Screens'
import { CdTimer } from '../../../frame/util/CdTimer'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { type Body, ChampionMsg, GUESS, type Match, type MatchSide, RankMsg, type RankReply, type Team } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { PlayerHead } from '../../friend/PlayerHead'
import { Managers } from '../../Managers'
import { askPlaces, showOwnPlace } from '../../rank/places'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { ChampionGuessMan } from '../ChampionGuessMan'
import { ChampionRecordMan } from '../ChampionRecordMan'
import { ChampionRwdMan } from '../ChampionRwdMan'
import { ChampionSettleMan } from '../ChampionSettleMan'
import { ChampionStore } from '../ChampionStore'
import { ChampionTipMan } from '../ChampionTipMan'
import type { Versus } from './ChampionVS'
import { finalMatches, groupMatches, type MatchName, nameOf, showMatch } from './showMatch'

/** The tabs. */
const [OWN, GUESSES, BRACKET, RANKING] = [0, 1, 2, 3]
/** So many are left after the selection. */
const LAST = 32
/** How the server calls the page of the final, among the groups. */
const FINAL = 4

/** The season of the championship: own match, guesses, the last thirty-two, ranking. */
export class ChampionshipsMan extends BaseMan<'ChampionShips'> {
  /** The tab on which it opens next. */
  private wanted = BRACKET
  /**
   * His own side with the match and the enemy's side come in separate messages; `ownMatch` waits
   * for both.
   */
  private own?: Body<'31.12'>
  private enemy?: Team
  /**
   * The match offered for guessing, with both line-ups, his guess on it if he has made one, and
   * how many guesses are left.
   */
  private toGuess?: Body<'31.22'>
  /** The group whose page shows. */
  private group = 0
  /** The player has turned to it himself. */
  private hasTurned = false
  private ranking?: RankReply

  constructor() {
    super('ChampionShips')
  }

  /**
   * The wish holds for one opening: `afterOpen` turns to the tab and then sets `wanted` back to
   * the bracket.
   */
  openTabUi(tab: number): void {
    this.wanted = tab
    this.openUI()
  }

  /** Gives somebody of the ranking that came last a thumb, by his place from 0 on. */
  sendThumb(index: number): void {
    this.sendMsg(ChampionMsg.THUMB_REQ, { index })
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.CHAMPION)
  }

  protected override hears(): Hears {
    return {
      [ChampionMsg.DATA_REC]: ({ data }) => this.follow(data),
      [ChampionMsg.MY_DATA_REC]: ({ data }) => (ChampionStore.own = data),
      [ChampionMsg.MY_POSTION_REC]: own => (this.own = own),
      [ChampionMsg.MY_POSTION_ENEMY_REC]: ({ side }) => (this.enemy = side),
      [ChampionMsg.GUESS_POSTION_REC]: match => (this.toGuess = match),
      [ChampionMsg.MYGUESS_DATA_REC]: ({ list }) => (ChampionStore.guesses = list),
      [ChampionMsg.GUESS_PRIZE_REC]: ({ items }) => Managers.comRwdMan.show(items),
      [ChampionMsg.FIGHT_GROUP_REC]: ({ group, list }) => (ChampionStore._fightGroupData[group] = list),
      // A negative group becomes 0, the first page. Once the player has turned the page himself, a
      // late answer no longer pulls him away from it.
      [ChampionMsg.FIGHT_MYGROUP_REC]: ({ group }) => this.hasTurned || this.showGroup(Math.max(0, group)),
      [ChampionMsg.MY_RESULTDATA_REC]: result => {
        // Stored before the window is put in line, because ChampionSettleMan reads the result from
        // ChampionStore when it opens.
        ChampionStore.seasonResult = result
        Managers.mainCityMan.openAtReturn(ChampionSettleMan.getIns())
      },
    }
  }

  protected override taps(): Taps<'ChampionShips'> {
    // Each match name gives its button: R7G1 belongs to `btnBox2R7G1`.
    const eyes = [...groupMatches, ...finalMatches].map(name => [`btnBox2${name}`, () => this.watch(name)] as const)
    return {
      ...(Object.fromEntries(eyes) as Record<`btnBox2${MatchName}`, () => void>),
      btnTips: () => ChampionTipMan.getIns().openUI(),
      btnPrize: () => ChampionRwdMan.getIns().openUI(),
      btnShop: () => Managers.shopMan.openTabUi(2, 1),
      btnFight: () => Managers.arena.openUI(),
      btnBox0Record: () => ChampionRecordMan.getIns().openUI(),
      btnBox1Record: () => ChampionGuessMan.getIns().openUI(),
      // One page back is three pages on among four: from group 0, (0 + 3) % 4 = 3, without a
      // negative remainder.
      btnBox2Pre: () => this.turn(3),
      btnBox2Next: () => this.turn(1),
      box1GuessAImg: () => this.guess(0),
      box1GuessBImg: () => this.guess(1),
    }
  }

  protected override initUI() {
    const { tabType, tabBox2Type, dotGuess } = this._ui
    this.setLayer(0)
    tabType.selectHandler = tab => this.showTab(tab)
    tabBox2Type.selectHandler = () => this.ask()
    RedDotMan.regDot(DotId.CHAMPION_GUESS_ENTER, dotGuess)
  }

  protected override afterOpen() {
    const { tabType } = this._ui
    // Cleared before the request goes out, so that its answer may choose the page again.
    this.hasTurned = false
    this.sendMsg(ChampionMsg.FIGHT_MYGROUP_REQ)
    tabType.turnTo(this.wanted)
    this.wanted = BRACKET
  }

  override draw() {
    const { _ui: ui } = this,
      { isFighting, round, nextTime } = ChampionStore,
      tab = ui.tabType.selectedIndex,
      versus = tab === OWN ? this.ownMatch : tab === GUESSES ? this.guessMatch : undefined
    ui.boxVS.visible = !!versus
    // Without a match the box is only hidden and keeps its last data, so the cells are never
    // filled with undefined.
    if (versus) ui.boxVS.dataSource = versus
    if (tab === OWN) this.drawOwn(versus)
    else if (tab === GUESSES) this.drawGuess()
    else if (tab === BRACKET) this.drawBracket()
    else this.drawRanking()
    ui.roundTipLab.text = isFighting ? `当前赛程: ${ChampionStore.ROUNDTIPS[round]}` : ''
    // `nextTime` is 0 until the server has told the season, and then neither the tip nor the
    // button shows.
    for (const part of [ui.boxOpenTip, ui.btnFight]) part.visible = !isFighting && nextTime > 0
    ui.boxOpenDayTip.text = `下次三界争霸 ${TimeUtil.getTimeStmapStr(nextTime, '[MM]月[DD]号')}`
    const next = isFighting ? 0 : nextTime
    CdTimer.showLeft(ui.box0CdtimeLab, next, undefined, TimeUtil.getCdTimeStrByMs)
    // the next season may begin while the player looks
    CdTimer.showLeft(ui.boxOpenCdTimeLab, next, () => this.sendMsg(ChampionMsg.DATA_REQ), TimeUtil.getCdTimeStrByMs)
  }

  /**
   * One condition drives both dots: matches are being fought, a guess is left, none is made on the
   * present round, and the championship is open to the player.
   */
  protected override tell() {
    const on = ChampionStore.canGuess && Managers.funcMan.checkFuncOpen(FuncId.CHAMPION, false)
    RedDotMan.setDot(DotId.CHAM_CHAMPION_ENTER, this, on)
    RedDotMan.setDot(DotId.CHAMPION_GUESS_ENTER, this, on)
  }

  /** The season has gone on: what shows of its matches is old. */
  private follow({ overTime, ...data }: Body<'31.2'>['data']) {
    // Taken before the assignment below overwrites them; afterwards each comparison would find
    // nothing new.
    const { period, round, openTime } = ChampionStore,
      isNew = data.openTime !== openTime
    // `overTime` is kept apart because the store calls it `_overTime`; the other fields go over
    // under their own names.
    Object.assign(ChampionStore, data, { _overTime: overTime })
    // The opening time identifies a season. Another season can stand at the same period and round,
    // so these two alone would leave the old bracket in place.
    if (isNew) ChampionStore._fightGroupData = {}
    // Sent after the store is up to date, since listeners such as the ranking popup act on it at
    // once.
    if (data.period !== period) this.sendCmd(GameCmd.CHAMPION_PERIOD_CHANGE)
    if (isNew || data.round !== round || data.period !== period) this.renew()
  }

  /** What the open tab shows stays until the answer comes; the others must not begin with an earlier round. */
  private renew() {
    // -1 equals no tab, so a closed window drops everything.
    const tab = this.isOpen ? this._ui.tabType.selectedIndex : -1
    if (tab !== OWN) this.own = this.enemy = undefined
    if (tab !== GUESSES) this.toGuess = undefined
    if (tab !== RANKING) this.ranking = undefined
    // Only the page in view keeps its list. In a new season that entry is already gone, and the
    // page counts as untold until the answer comes.
    ChampionStore._fightGroupData = tab === BRACKET ? { [this.page]: ChampionStore._fightGroupData[this.page] } : {}
    if (this.isOpen) this.ask()
  }

  private showTab(tab: number) {
    for (const [i, box] of [this._ui.box0, this._ui.box1, this._ui.box2, this._ui.box3].entries()) box.visible = i === tab
    this._ui.btnBox0Record.visible = tab !== GUESSES
    this._ui.btnBox1Record.visible = tab === GUESSES
    this.ask()
  }

  /** Asks for what the tab shows. */
  private ask() {
    const tab = this._ui.tabType.selectedIndex
    this.askFor(() => {
      if (tab === OWN) this.sendMsg(ChampionMsg.MY_POSTION_REQ)
      else if (tab === GUESSES) this.sendMsg(ChampionMsg.GUESS_POSTION_REQ)
      else if (tab === BRACKET) this.sendMsg(ChampionMsg.FIGHT_GROUP_REQ, { group: this.page })
      else this.askRanking()
    })
    // Draws what is known already, without waiting for the answer.
    Screens.drawLater(this)
  }

  private askRanking() {
    askPlaces(RankMsg.CHAMPION_RANK_REQ, reply => {
      this.ranking = reply
      Screens.drawLater(this)
    })
  }

  private turn(by: number) {
    // Set before the page changes, so that an answer about his own group cannot undo the turn.
    this.hasTurned = true
    this.showGroup((this.group + by) % 4)
  }

  private showGroup(group: number) {
    // The group is remembered even when the bracket is not in view; its matches are then asked for
    // when the tab is chosen.
    this.group = group
    if (this.isOpen && this._ui.tabType.selectedIndex === BRACKET) this.ask()
  }

  /** The page of the bracket that shows: as the server numbers them. */
  private get page(): number {
    return this._ui.tabBox2Type.selectedIndex ? FINAL : this.group
  }

  private get matches(): Match[] {
    return ChampionStore._fightGroupData[this.page] ?? []
  }

  private matchOf(name: MatchName): Match | undefined {
    return this.matches.find(match => nameOf(match) === name)
  }

  private get ownMatch(): Versus | undefined {
    const { own, enemy } = this,
      isIn = ChampionStore.own?.joined && ChampionStore.period !== ChampionStore.P0
    // Everything must be there, the match and both sides; as long as one is missing the result is
    // undefined and the line-ups stay hidden.
    return isIn && own?.match && own.side && enemy ? { match: own.match, teams: [own.side, enemy] } : undefined
  }

  private get guessMatch(): Versus | undefined {
    const { match, sides } = this.toGuess ?? {}
    return match && sides && { match, teams: sides }
  }

  private drawOwn(versus?: Versus) {
    const { box0NoOpenBox, box0NoEnterBox, box0RoundLab, box0ResultLab } = this._ui,
      { period, round, P0, R6, own } = ChampionStore,
      { match } = versus ?? {},
      // his match is still to be told
      isAwaited = !match && period !== P0 && own?.joined
    box0NoOpenBox.visible = period === P0
    // Compared with false, since `own` is undefined until his data comes, and he must not be told
    // meanwhile that he takes no part.
    box0NoEnterBox.visible = period !== P0 && own?.joined === false
    for (const label of [box0RoundLab, box0ResultLab]) label.visible = !isAwaited
    box0RoundLab.text = match ? ChampionStore.ROUNDTIPS[match.round] : '如何参加'
    // `winner` is a side, and 0 is a valid one, so it is compared with undefined instead of being
    // tested for truth. Ranks count from 0: rank 31 is the last of the thirty-two, rank 32 is out.
    const hasWon = match?.winner !== undefined && [match.a, match.b][match.winner]._idHex === this.data.master.idHex,
      isOut = round > R6 && own!.rank >= LAST
    // The order of the cases matters: a match without a winner is reported as running, and once
    // the selection is over, being out takes precedence over how the match itself ended.
    box0ResultLab.text = !match
      ? '在演武场提升排名，下个赛季自动参加'
      : match.winner === undefined
        ? '比赛正在进行，回合结束时公布结果'
        : isOut
          ? `选拔赛已结束，您未能晋级${LAST}强`
          : hasWon
            ? '您赢得了这场比赛'
            : '您输掉了这场比赛'
  }

  private drawGuess() {
    const { _ui: ui } = this,
      { match, guess, left = 0 } = this.toGuess ?? {}
    // An answer without a match shows the empty box; before any answer both boxes are hidden.
    ui.box1NoAnythingBox.visible = !!this.toGuess && !match
    ui.box1GuessBox.visible = !!match
    if (!match) return
    ui.box1NameALab.text = match.a.profile.name
    ui.box1NameBLab.text = match.b.profile.name
    ui.box1GuessTiemsLab.text = left
    const dice = [
      [ui.box1GuessAImg, ui.box1GuessALab],
      [ui.box1GuessBImg, ui.box1GuessBLab],
    ] as const
    for (const [side, [die, label]] of dice.entries()) {
      // Before a guess both dice are grey only when no guess is left. After a guess on side 0, die
      // 0 keeps its colour and die 1 turns grey.
      die.gray = guess === undefined ? !left : guess !== side
      label.apply(guess === side ? { text: '(已竞猜)', color: '#c0bab4' } : { text: '竞猜', color: '#fcf8df' })
    }
  }

  private guess(side: MatchSide) {
    const { match, guess, left } = this.toGuess ?? {}
    if (!match) return
    // Checked before the number left: after the last guess of the season both conditions hold, and
    // this notice is the one that fits the match.
    if (guess !== undefined) return Managers.noticeMan.showNotice('本场比赛已竞猜')
    if (!left) return Managers.noticeMan.showNotice('本赛季竞猜次数已用完')
    // A function instead of a fixed text: it reads `toGuess` afresh, so once the match is gone or
    // guessed on it yields no question. The name is escaped so that markup characters in it show
    // as text.
    const question = () => {
      const { match, guess } = this.toGuess ?? {}
      return match && guess === undefined && `是否花费${GUESS.price}铜钱竞猜${escapeHtml([match.a, match.b][side].profile.name)}？`
    }
    // The round is read when the guess is sent and goes along with the side, so the request names
    // the match it is meant for.
    const send = () => this.sendAlone(ChampionMsg.GUESS_REQ, { round: this.toGuess!.match!.round, side })
    MsgBoxMan.confirm(question, send, '', () => this.toGuess?.match?.time)
  }

  private drawBracket() {
    const { _ui: ui } = this,
      isFinal = this.page === FINAL,
      // before the page is told, nobody knows
      free = ChampionStore._fightGroupData[this.page] ? '待定' : ''
    ui.box2Box0.visible = ui.box2GroupBox.visible = !isFinal
    ui.box2Box1.visible = isFinal
    ui.box2GroupName.text = ChampionStore.FIGHTGROUPNAME[this.group]
    for (const name of isFinal ? finalMatches : groupMatches) showMatch(ui, name, this.matchOf(name), free)
    // Until the final has a winner the box is emptied, which also removes the head of an earlier
    // season's winner.
    const { a, b, winner } = this.matches.find(({ round }) => round === ChampionStore.R11) ?? {}
    if (winner === undefined) ui.box2PlayerHeadBox.removeChildren()
    else PlayerHead.addPlayerHead([a!, b!][winner], ui.box2PlayerHeadBox)
  }

  private watch(name: MatchName) {
    // A match that is not known yet or has no replay makes the tap do nothing.
    const { replayIdHex } = this.matchOf(name) ?? {}
    if (replayIdHex) Managers.videoMan.getVideo(replayIdHex)
  }

  private drawRanking() {
    const { _ui: ui } = this,
      { list, myRank } = this.ranking ?? {}
    ui.box3RankList.array = list ?? []
    // An undefined list means that no answer has come, so only a list told as empty shows the box.
    ui.box3NoAnythingBox.visible = list?.length === 0
    showOwnPlace(
      ui.box3IndexBox,
      ui.box3PlayerHeadBox,
      [ui.box3PlayerName, ui.box3ZhanliLab, ui.box3Points, ui.box3AdmiredTimes],
      myRank,
      ChampionStore.own,
    )
  }
}
