/*
 * Opens one ranking board per exported function, fetching the board's manager with `getIns()` at
 * the call, so that loading this module creates none of them.
 */
import { GuildRankMan, RankArenaMan, RankCPMan, RankKFguildMan, RankKFtiantiMan, RankKFzhanliMan, RankPlotMan } from './boards'

export const RankPlot = () => RankPlotMan.getIns().openUI()
export const RankArena = () => RankArenaMan.getIns().openUI()
export const RankCP = () => RankCPMan.getIns().openUI()
export const GuildRank = () => GuildRankMan.getIns().openUI()
export const RankKFguild = () => RankKFguildMan.getIns().openUI()
export const RankKFzhanli = () => RankKFzhanliMan.getIns().openUI()
export const RankKFtianti = () => RankKFtiantiMan.getIns().openUI()
