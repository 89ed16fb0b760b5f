import { answer, type Callback, clock, type Label, type Sprite } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import type { Body, GuildRankEntry, MsgId, RankEntry, Sent } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { PlayerData } from '../friend/PlayerData'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import { askBoard, type Banner, banners } from './boards'

/** The id above that of a request: its reply's. */
type ReplyTo<I extends MsgId> = MsgId &
  (I extends `${infer M}1` ? `${M}2` : I extends `${infer M}3` ? `${M}4` : I extends `${infer M}8` ? `${M}9` : never)

/** From banner to banner at least, and as many stand on a tab. */
const STEP = 201,
  MOST = 5
/** Requests wait so long for their reply. */
const PATIENCE = 10_000

interface Request {
  question: string
  asked: Callback<[reply: never]>[]
  until: number
  send(): void
}

/** The leaderboards, each with who leads it; and whoever wants to know a ranking asks here. */
export class RankMan extends BaseMan<'Rank'> {
  private tab = 0
  /** The open requests, the oldest first, by the id of their reply: a reply doesn't tell which of them it answers. */
  private readonly open = new Map<MsgId, Request[]>()

  constructor() {
    super('Rank')
  }

  override openUI(): void {
    this.openTabIndex(0)
  }

  /** Opens on a tab: 0 the boards of this server, 1 those across servers. */
  openTabIndex(tab: number): void {
    this.tab = tab
    super.openUI()
  }

  /** Sends a request whose reply is the id above it, and hands over its own reply. Those who ask the same at one time share it. */
  ask<I extends MsgId>(id: I, body: Sent<I>[0], done: Callback<[reply: Body<ReplyTo<I>>]>): void {
    const replyId = id.replace(/\d$/, digit => `${Number(digit) + 1}`) as MsgId
    if (!this.open.has(replyId)) LogicModule.regMsg(replyId, this, reply => this.hand(replyId, reply))
    const requests = this.waitingFor(replyId),
      question = JSON.stringify([id, body as unknown]),
      same = requests.find(request => request.question === question)
    if (same) return void same.asked.push(done)
    requests.push({ question, asked: [done], until: 0, send: () => LogicModule.connection?.sendMsg(id, body) })
    send(requests.at(-1)!)
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.RANK)
  }

  protected override hears(): Hears {
    return { [GameCmd.SOCKET_RECONNECTED]: () => [...this.open.values()].flat().forEach(send) }
  }

  protected override taps(): Taps<'Rank'> {
    return Object.fromEntries(this.rows.map(({ banner, funcId }) => [`box${banner}`, () => this.openBoard(banner as Banner, funcId)]))
  }

  protected override initUI() {
    this.setLayer(0)
    this._ui.tabType.selectHandler = tab => this.showTab(tab)
    this._ui.uiPan0.on('resize', this, this.spread)
    this.spread()
  }

  protected override afterOpen() {
    this._ui.tabType.turnTo(this.tab)
  }

  private get rows(): Row<'RANK_LIST'>[] {
    return TplMan.getTplInfo(TplName.RANK_LIST) ?? []
  }

  private showTab(shown: number) {
    this._ui.uiPan0.scroller.value = 0
    for (const { banner, tab, funcId } of this.rows) {
      const box = this._ui[`box${banner as Banner}`],
        isOpen = Managers.funcMan.checkFuncOpen(funcId, false)
      box.apply({ visible: tab === shown, gray: !isOpen })
      if (isOpen && tab === shown) askBoard(banners[banner as Banner].board, 1, ({ list }) => showLeader(box, banner as Banner, list[0]))
    }
  }

  /** On a longer phone the banners stand further apart. */
  private spread() {
    const { uiPan0, box1 } = this._ui,
      step = Math.max(STEP, (uiPan0.height - box1.height) / (MOST - 1))
    for (const { banner, tab } of this.rows) {
      const place = this.rows.filter(row => row.tab === tab && row.banner < banner).length
      this._ui[`box${banner as Banner}`].y = place * step
    }
  }

  private openBoard(banner: Banner, funcId: number) {
    if (Managers.funcMan.checkFuncOpen(funcId)) banners[banner].open()
  }

  private hand(replyId: MsgId, reply: unknown) {
    for (const done of this.waitingFor(replyId).shift()?.asked ?? []) answer(done, reply as never)
  }

  private waitingFor(replyId: MsgId): Request[] {
    const requests = this.open.get(replyId)?.filter(({ until }) => until > clock.now) ?? []
    this.open.set(replyId, requests)
    return requests
  }
}

/** What had no answer when the connection broke, or was asked without one, is sent anew when that is back. */
function send(request: Request) {
  request.until = clock.now + PATIENCE
  request.send()
}

/** Puts the first of a board on its banner. */
function showLeader(box: Sprite, banner: Banner, first?: RankEntry | GuildRankEntry) {
  const exist = box.getChildByName('boxExist')!,
    part = <P extends Sprite>(name: string) => exist.getChildByName<P>(name)!
  exist.visible = !!first
  box.getChildByName('labNull')!.visible = !first
  if (!first) return
  const player = 'owner' in first ? first.owner : first.president,
    server = banner > 5 ? PlayerData.getZoneIndexName(player?.srv.index) : ''
  part<Label>('labName').text = server + ('owner' in first ? first.owner.profile.name : first.guildName)
  part<Label>('labTip').text = 'owner' in first ? banners[banner].tell(first) : `总战力${StrUtil.num2Str(first.power)}`
  if ('owner' in first) PlayerHead.addPlayerHead(first.owner, part('boxHead'))
  if (banner === 4) GridFactory.addWealthGrid(WealthType.P1, part('boxIcon'))
}
