import { type VideoEntry, VideoMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { makeFight } from '../battle/fight'
import { addFavourite, dropFavourite, entryOf, favouritesOf, idOf, keptFights, publish } from '../battle/replays'
import { sideOf } from '../battle/sides'
import { everybody } from '../people'
import type { Feature, Player } from '../Player'
import { playerOf, rolesOn } from '../presence'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

/** Whose fights each list of the hall shows. */
const modes: Record<number, number> = { 3: FuncId.ARENA, 4: FuncId.CHAMPION, 5: FuncId.LEARN_FROM, 6: FuncId.SKYBATTLE }
/** So many are in each. */
const COUNT = 6
const HOUR = 3600_000
/** So many favourites can a player have: each is kept whole. */
const FAVOURITES = 50
/** Whoever has fought it has fought others since. */
const GONE = '录像已过期'

const keptOf = keep('video', () => ({ liked: [] as string[], likes: 0 }))
/** What other players have fought, the last one first, and besides the invented. */
function hallOf(player: Player, group: number): VideoEntry[] {
  const fights = rolesOn(player).flatMap(role => keptFights(role, modes[group])),
    byId = new Map(fights.map(entry => [idOf(entry), { ...entry, group }]))
  for (const own of keptFights(player.role)) byId.delete(idOf(own))
  const latest = [...byId.values()].sort((a, b) => b.data.replayProfile.createDate - a.data.replayProfile.createDate)
  return [...latest, ...inventedOf(player, group)].slice(0, COUNT)
}

/** By server and list; they are fought when somebody first asks. */
const halls: Record<string, VideoEntry[]> = {}
/** The invented next to each other in level, from the highest down. */
function inventedOf(player: Player, group: number): VideoEntry[] {
  const best = everybody(player)
    .flatMap(who => ('fighters' in who ? who : []))
    .sort((a, b) => b.level - a.level)
  return (halls[`${player.srvCode} ${group}`] ??= Array.from({ length: COUNT }, (_, i) => {
    const place = Math.floor((best.length * i) / COUNT) + group,
      funcId = modes[group],
      [a, b] = [best[place], best[place + 1]].map(who => sideOf(who, funcId)),
      play = makeFight(a, b, { funcId, combat: 0 })
    play.startTime -= (i * 5 + group) * HOUR
    publish(play)
    const entry = entryOf(play, group)
    Object.assign(entry.data.replayProfile, { extraA: { rank: place }, extraB: { rank: place + 1 } })
    return entry
  }))
}

/** As the player sees them: what he likes and keeps is his own affair. */
function seenBy(player: Player, list: VideoEntry[]): VideoEntry[] {
  const { liked } = keptOf(player.role),
    favourites = favouritesOf(player.role).map(idOf)
  return list.map(entry => ({ ...entry, isCollect: Number(favourites.includes(idOf(entry))), isCanAdmire: !liked.includes(idOf(entry)) }))
}

const sendOwn = (player: Player) =>
  player.send(VideoMsg.VIDEO_SELF_REC, { list: seenBy(player, [...keptFights(player.role), ...favouritesOf(player.role)]) })

type Counter = 'playedTimes' | 'sharedTimes' | 'admiredTimes'
/** Counts more for a fight, wherever it stands, and answers how many there are. Nothing comes of a fight that nobody has. */
function count(player: Player, replayIdHex: string, counter: Counter, times = 1) {
  const records = recordsOf(player, replayIdHex),
    num = Math.max(...records.map(({ data }) => data[counter])) + times
  for (const { data } of records) data[counter] = num
  return records.length > 0 && { replayIdHex, num }
}

/** With those who have fought it, of whatever server, among favourites, and in the hall. */
const recordsOf = ({ store }: Player, id: string): VideoEntry[] =>
  [...store.roles.flatMap(role => [...keptFights(role), ...favouritesOf(role)]), ...Object.values(halls).flat()].filter(
    entry => idOf(entry) === id,
  )

const hasFought = (role: Role, id: string) => keptFights(role).some(entry => idOf(entry) === id)

/** A fight is liked: all who have fought it hear of that. */
function like(player: Player, id: string, times = 1) {
  for (const role of player.store.roles.filter(role => hasFought(role, id))) {
    const kept = keptOf(role)
    kept.likes += times
    playerOf(role)?.send(VideoMsg.VIDEO_SELF_LIKE_REC, { num: kept.likes })
  }
  return count(player, id, 'admiredTimes', times)
}

/** Others like a fight of the player's. */
function praise(player: Player, id: string, times: number) {
  like(player, id, times)
  sendOwn(player)
}

export const video: Feature = {
  /** The lists are asked for when somebody looks: they are long, and slow phones wait for the start. */
  enter: player => player.send(VideoMsg.VIDEO_SELF_LIKE_REC, { num: keptOf(player.role).likes }),

  answers: {
    [VideoMsg.VIDEO_SELF_REQ]: sendOwn,

    [VideoMsg.VIDEO_GROUP_TPYE_REQ](player, { group }) {
      if (modes[group]) player.send(VideoMsg.VIDEO_GROUP_TPYE_REC, { group, list: seenBy(player, hallOf(player, group)) })
    },

    [VideoMsg.VIDEO_PLAY_REQ](player, { replayIdHex }) {
      const counted = count(player, replayIdHex, 'playedTimes')
      if (counted) player.send(VideoMsg.VIDEO_PLAY_REC, counted)
    },

    /** Who hears of a fight may like it. */
    [VideoMsg.VIDEO_SHARE_REQ](player, { replayIdHex }) {
      const counted = count(player, replayIdHex, 'sharedTimes')
      if (!counted) return
      player.send(VideoMsg.VIDEO_SHARE_REC, counted)
      if (hasFought(player.role, replayIdHex)) praise(player, replayIdHex, 2)
    },

    /** Once a fight, and never the player's own. */
    [VideoMsg.VIDEO_DO_LIKE_REQ](player, { replayIdHex }) {
      const { liked } = keptOf(player.role)
      if (hasFought(player.role, replayIdHex)) return
      if (liked.includes(replayIdHex)) return void refuse(player, '您已经点过赞了')
      const counted = like(player, replayIdHex)
      if (!counted) return void refuse(player, GONE)
      liked.push(replayIdHex)
      player.send(VideoMsg.VIDEO_DO_LIKE_REC, counted)
    },

    [VideoMsg.VIDEO_FAV_REQ](player, { replayIdHex }) {
      const [entry] = recordsOf(player, replayIdHex)
      if (!entry) return void refuse(player, GONE)
      if (favouritesOf(player.role).some(other => idOf(other) === replayIdHex)) return
      if (favouritesOf(player.role).length >= FAVOURITES) return void refuse(player, `最多收藏${FAVOURITES}场录像`)
      addFavourite(player, entry)
      player.send(VideoMsg.VIDEO_FAV_REC, { replayIdHex })
    },

    [VideoMsg.CANCEL_VIDEO_FAV_REQ](player, { replayIdHex }) {
      dropFavourite(player, replayIdHex)
      player.send(VideoMsg.CANCEL_VIDEO_FAV_REC, { replayIdHex })
    },
  },

  commands: {
    录像: {
      praise: {
        name: '点赞',
        desc: '别人给你的最近一场战斗点赞',
        params: ['次数'],
        run(player, [times]) {
          const [last] = keptFights(player.role)
          if (last) praise(player, idOf(last), Number(times) || 1)
        },
      },
    },
  },
}
