import { BattleMsg, type BattleScript, type Bodies, type ItemCount, type MsgId } from '../../../src/protocol'
import { gain, parse } from '../bag/bag'
import type { Player } from '../Player'
import type { Role } from '../Store'
import { refuse } from '../system'
import { makeFight } from './fight'
import { keepFight } from './replays'
import { type Side, sideOf } from './sides'

export type Message = { [I in MsgId]: [id: I, body: Bodies[I]] }[MsgId]

/** A fight that a player watches until he asks for its result. */
interface Fight extends Plan {
  play: BattleScript
  end: (player: Player, fight: { won: boolean; play: BattleScript }) => Message
  /** What was answered, and to which connection. */
  result?: Message
  heard?: Player
}

const fightsOf = (() => {
  const all = new WeakMap<Role, Map<number, Fight>>()
  return (role: Role) => all.get(role) ?? all.set(role, new Map()).get(role)!
})()

interface Plan {
  funcId: number
  /** The stage, floor, boss or part that is fought for. */
  combat: number
  subType?: number
  foe: Side
  /** The player's line-up for the function when left out. */
  own?: Side
  /** The places of both sides from 0 on, for replays that tell them. */
  ranks?: [a: number, b: number]
  /** Defeat costs something too: nobody begins again until he wins, and it counts though he leaves. */
  isFinal?: boolean
  /** After so many it ends undecided; the usual number when left out. */
  rounds?: number
  /** The message that brings the fight. */
  script?: MsgId
}

/**
 * Sends the player into a fight. When he has seen it, or wants to see no more, `end` decides what follows and answers the
 * message with the result. A fight of the same function that is not over then counts for nothing, unless it is final: then he sees that once more.
 */
export function startFight(player: Player, plan: Plan, end: Fight['end']): void {
  const { funcId, combat, subType, foe, rounds, own = sideOf(player.role, funcId), script = BattleMsg.BATTLE_PLAY_REC } = plan,
    begun = plan.isFinal && unfinished(player.role, funcId)
  if (begun) return void player.send(script, { funcId, play: begun } as never)
  if (!own.heros.length) return void refuse(player, '请先上阵英雄')
  const play = makeFight(own, foe, { funcId, combat, subType }, rounds)
  fightsOf(player.role).set(funcId, { ...plan, play, end })
  player.send(script, { funcId, play } as never)
}

/** The player asks for a result: once a connection, since a skipped fight asks again at its end. */
export function endFight(player: Player, funcId: number): void {
  const fight = fightsOf(player.role).get(funcId)
  if (!fight || fight.heard === player) return
  fight.heard = player
  const result = resultOf(player, fight)
  // the victory offers what can follow
  player.tellNews()
  player.send(...(result as [MsgId, never]))
}

/** For who leaves: what a final fight has done is done, whether he sees its end or not. */
export function settleFights(player: Player): void {
  for (const fight of fightsOf(player.role).values()) if (fight.isFinal) resultOf(player, fight)
}

function resultOf(player: Player, fight: Fight): Message {
  const { play, end, ranks } = fight
  if (!fight.result) keepFight(player, play, ranks)
  return (fight.result ??= end(player, { won: play.winner === 1, play }))
}

/** The script of a fight that has no result yet. */
export function unfinished(role: Role, funcId: number): BattleScript | undefined {
  const fight = fightsOf(role).get(funcId)
  return fight?.result || fight?.heard ? undefined : fight?.play
}

export const dropFight = (role: Role, funcId: number) => fightsOf(role).delete(funcId)

/** Grants what an item string names, for a result to show: nothing else does. */
export function rewardOf(player: Player, items: string): { items: ItemCount[] } {
  gain(player, items)
  return { items: parse(items) }
}
