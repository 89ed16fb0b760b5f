import type { ScreenName, ScreenView } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { type Body, type GuildRankEntry, type RankEntry, RankMsg, type RankReply, SkyBattleMsg } from '../../protocol'
import { SkyBattleStore } from '../crossSrc/skyBattle/SkyBattleStore'
import { MyGuildStore } from '../guild/MyGuildStore'
import { Managers, Popups } from '../Managers'
import { RankPageMan } from './RankPageMan'
import { cups, stageName } from './values'

type PlayerBoard = '97.201' | '97.301' | '97.501' | '97.601' | '97.2001'
type GuildBoard = '97.701' | '97.2003'
export type Board = PlayerBoard | GuildBoard | '30000.8'
type EntryOf<B extends Board> = B extends GuildBoard ? GuildRankEntry : RankEntry

/** A board shows so many places. */
const PLACES = 100

/** Asks for the first places of a board. The ladder's answer comes in the form of the others. */
export function askBoard<B extends Board>(board: B, limit: number, done: (reply: RankReply<EntryOf<B>>) => void): void {
  const { rankMan } = Managers
  if (board === SkyBattleMsg.RANK_REQ)
    rankMan.ask(SkyBattleMsg.RANK_REQ, { count: limit }, reply => done(ladder(reply) as RankReply<never>))
  else rankMan.ask(board as PlayerBoard, { limit }, reply => done(reply as RankReply<never>))
}

/** The player's own place is that of his entry; below the first places he stands where he was told last. */
function ladder({ msList: list }: Body<'30000.9'>): RankReply {
  const my = list.find(({ owner }) => owner._idHex === GameData.getIns().master.idHex)
  return { list, my, myRank: (my?.myRank ?? SkyBattleStore.rank) - 1 }
}

/** The popup of a board; `showOwn` puts what it counts of the player into his own row. */
function page<S extends ScreenName, B extends Board>(ui: S, board: B, showOwn: (view: ScreenView<S>, my?: EntryOf<B>) => void) {
  return class Page extends RankPageMan<S, EntryOf<B>> {
    static ins?: Page
    static getIns = () => (Page.ins ??= new Page(ui))
    protected override ask = (done: (reply: RankReply<EntryOf<B>>) => void) => askBoard(board, PLACES, done)
    protected override showOwn = (my?: EntryOf<B>) => showOwn(this._ui, my)
  }
}

const showGuild = ({ myGuildName, myGuildMaster, myGuildPower }: ScreenView<'GuildRank' | 'RankKFguild'>, my?: GuildRankEntry) => {
  myGuildName.text = my?.guildName ?? '暂无仙盟'
  myGuildMaster.text = my?.president ? `掌门:${my.president.profile.name}` : ''
  myGuildPower.text = my?.power ?? ''
}

export const RankPlotMan = page('RankPlot', RankMsg.ADVENTURE_REQ, ({ myPlotName }, my) => (myPlotName.text = stageName(my?.value ?? 0)))
export const RankArenaMan = page('RankArena', RankMsg.ARENA_RANK_ASK, ({ mySorce }, my) => (mySorce.dataSource = cups(my?.value ?? 0)))
export const RankCPMan = page('RankCP', RankMsg.CP_REQ, ({ myPower }, my) => (myPower.text = my?.value ?? 0))
export const RankKFzhanliMan = page('RankKFzhanli', RankMsg.CP_KF_REQ, ({ myPower }, my) => (myPower.text = my?.value ?? 0))
export const GuildRankMan = page('GuildRank', RankMsg.GUILD_REQ, showGuild)
export const RankKFguildMan = page('RankKFguild', RankMsg.GUILD_KF_REQ, showGuild)
export const RankKFtiantiMan = page('RankKFtianti', SkyBattleMsg.RANK_REQ, ({ myGuildName, myPower }) => {
  myGuildName.text = MyGuildStore.getMyGuildData()?.guildName || '暂无仙盟'
  myPower.text = GameData.getIns().master.cp
})

const value = (entry: RankEntry) => `${entry.value}`
/** The banners of the leaderboards by their numbers: what tells who leads, how his value reads, and what a tap opens. */
export const banners = {
  1: { board: RankMsg.ADVENTURE_REQ, tell: ({ value }) => stageName(value), open: () => RankPlotMan.getIns().openUI() },
  2: { board: RankMsg.TOWER_RANK_ASK, tell: ({ value }) => `通关${value}层`, open: () => Popups.TowerRankMan.getIns().show() },
  3: { board: RankMsg.GUILD_REQ, tell: value, open: () => GuildRankMan.getIns().openUI() },
  4: { board: RankMsg.ARENA_RANK_ASK, tell: value, open: () => RankArenaMan.getIns().openUI() },
  5: { board: RankMsg.CP_REQ, tell: value, open: () => RankCPMan.getIns().openUI() },
  6: { board: RankMsg.GUILD_KF_REQ, tell: value, open: () => RankKFguildMan.getIns().openUI() },
  7: { board: RankMsg.CP_KF_REQ, tell: value, open: () => RankKFzhanliMan.getIns().openUI() },
  // behind the sign of combat power
  8: { board: SkyBattleMsg.RANK_REQ, tell: ({ owner }) => `${owner.power}`, open: () => RankKFtiantiMan.getIns().openUI() },
} satisfies Record<number, { board: Board; tell(entry: RankEntry): string; open(): void }>
export type Banner = keyof typeof banners
