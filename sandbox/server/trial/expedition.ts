/*
 * Runs a daily climb against the line-ups of other people. Choosing a difficulty gives every level
 * an opponent and a target power; after that the levels are fought in order, and both sides carry
 * their wounds from fight to fight. The daily record keeps only the opponents' ids and powers,
 * from which `enemyOf` builds the side anew whenever a level is shown or fought. The highest
 * difficulty finished is kept apart from it, since it decides what may be chosen in later cycles.
 */
import { type BattleScript, ExpeditionMsg, ItemType, type PlayerSummary, type VideoEntry } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { expedition as tables } from '../../templates/expedition'
import { itemsOf, times } from '../bag/bag'
import { wonBy } from '../battle/fight'
import { rewardOf, startFight } from '../battle/fights'
import { entryOf, keptFights, replay } from '../battle/replays'
import { hpLeft } from '../battle/script'
import { type Side, sideOf } from '../battle/sides'
import { now } from '../clock'
import { midnight } from '../offer/periods'
import { guestsOf, hired } from '../friend/friend'
import { everybody, find, type Person, strengthOf, summaryOf } from '../people'
import { mazeOf } from '../palace/palaceRun'
import type { Feature, Player } from '../Player'
import { keep, keepDaily, type Role } from '../Store'
import { reward } from '../system'

const funcId = FuncId.EXPEDITION
/** The strength of an enemy, beside that of the player's five strongest heroes: on the first level and for each one more, and by difficulty. */
const FIRST = 0.25,
  MORE = 0.02,
  harder = [1, 1, 1.25, 1.5]
/** The list of replays that others have won. */
const OTHERS = 2

/** A cycle lasts a day: what is left of the health of own heroes by their ids, and of each level's by their templates. */
const keptOf = keepDaily('expedition', () => ({
  diff: 0,
  passLevel: 0,
  hp: {} as Record<string, number>,
  foes: {} as Record<number, Record<number, number>>,
  /** Who waits on each level, and how strong he is to be. */
  enemies: [] as { idHex: string; power: number }[],
  chests: [] as number[],
  today: '',
}))
const bestOf = keep('expeditionBest', () => ({ passDiff: 0 }))

const rowOf = (diff: number, level: number) => tables.EXPEDITION.find(row => row.diff === diff && row.level === level)

/** Finds for every level somebody of about the strength that it takes. */
function begin(player: Player, diff: number) {
  const best = strengthOf(player.role),
    others = everybody(player).filter(who => 'fighters' in who) as Person[],
    taken = new Set<string>()
  const enemies = tables.EXPEDITION.filter(row => row.diff === diff).map(({ level }) => {
    // With a best strength of 100000, level 11 of difficulty 2 asks for 100000 × (0.25 + 0.02 ×
    // 10) × 1.25 = 56250.
    const power = best * (FIRST + MORE * (level - 1)) * harder[diff],
      free = others.filter(({ _idHex }) => !taken.has(_idHex)),
      who = free.reduce((near, other) => (Math.abs(other.power - power) < Math.abs(near.power - power) ? other : near))
    // Nobody waits on two levels of a cycle. The search above has no starting value, so there must
    // be at least as many people as the difficulty has levels.
    taken.add(who._idHex)
    return { idHex: who._idHex, power: Math.round(power) }
  })
  // Levels cleared, wounds and chests are not reset here: they start empty with the day's record,
  // and a difficulty can be chosen only once in it.
  Object.assign(keptOf(player.role), { diff, enemies })
}

/** Whoever waits on a level, with what is left of his heroes. */
function enemyOf(player: Player, level: number): { ms: PlayerSummary; side: Side } {
  // `enemies` follows the order of the table rows, so these must run from level 1 upwards. Callers
  // check first that the level exists, because nothing here does.
  const { enemies, foes } = keptOf(player.role),
    { idHex, power } = enemies[level - 1],
    who = find(player, idHex)! as Person,
    side = sideOf(who, funcId),
    heros = side.heros.map(entry => ({ ...entry, hp: foes[level]?.[entry.hero.tid] ?? 1 }))
  // The boost bridges the gap between the person's own power and the one planned: 60000 planned
  // for somebody of 50000 gives 20, and 40000 gives −20. The summary shows the planned power as
  // well.
  return { ms: { ...summaryOf(who), power }, side: { ...side, heros, power, boost: (power / who.power - 1) * 100 } }
}

/** The player's line-up without the fallen. */
function ownSide(player: Player): Side {
  const side = sideOf(player.role, funcId, guestsOf(player, funcId)),
    { hp } = keptOf(player.role)
  // A hero without an entry has not been hurt yet and counts as 1, full health. Only an entry of 0
  // keeps him out.
  return { ...side, heros: side.heros.map(entry => ({ ...entry, hp: hp[entry.hero._idHex] ?? 1 })).filter(entry => entry.hp > 0) }
}

/** Everybody stays as hurt as he is, whoever has won. */
function noteWounds(role: Role, level: number, play: BattleScript) {
  const { hp, foes } = keptOf(role),
    left = hpLeft(play, 'b')
  // The health is written into the same object, never a new one, because a running fight
  // recognises its cycle by that object.
  Object.assign(hp, hpLeft(play, 'a'))
  // Enemies who fell in an earlier attempt are absent from this fight; spreading the old entries
  // first keeps them at 0. The remaining health comes by hero id and is turned into template ids,
  // which `enemyOf` looks up.
  foes[level] = { ...foes[level], ...Object.fromEntries(play.b.hs.map(({ _idHex, tid }) => [tid, left[_idHex]])) }
}

function addToday(role: Role, items: string) {
  const kept = keptOf(role)
  kept.today = times([kept.today, items].join('#'), 1)
}

/** Fights of others who beat this level's enemy, made when somebody first asks. */
const others = new WeakMap<Role, Map<string, VideoEntry[]>>()
/**
 * The finished fights are kept per role under difficulty, level and enemy, so asking again shows
 * the same replays, while another enemy on that level gets new ones. The weak map lets them go
 * together with the role.
 */
function othersOn(player: Player, level: number): VideoEntry[] {
  const { role } = player,
    { diff, enemies } = keptOf(role),
    { side } = enemyOf(player, level),
    { idHex, power } = enemies[level - 1],
    known = others.get(role) ?? new Map<string, VideoEntry[]>(),
    key = `${diff} ${level} ${idHex}`,
    // who is about as strong as he
    winners = everybody(player)
      .filter((who): who is Person => 'fighters' in who && who._idHex !== idHex)
      .sort((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power)),
    foe = { ...side, heros: side.heros.map(({ hero, pos }) => ({ hero, pos })) }
  const entries =
    known.get(key) ??
    winners.slice(0, OTHERS).map(who => {
      // `foe` carries only heroes and places, so the wounds the player has dealt do not make these
      // fights easier; the side's power and boost still apply.
      const play = wonBy(sideOf(who, funcId), foe, { funcId, combat: level, subType: diff }),
        entry = entryOf(play, 0)
      entry.data.replayProfile.replayIdHex = replay(() => play)
      return entry
    })
  others.set(role, known.set(key, entries))
  return entries
}

/** The last level of a difficulty opens the next one. */
function pass(role: Role, diff: number, level: number) {
  const best = bestOf(role)
  // No row for the next level means that this was the last. The maximum keeps an easier
  // difficulty, finished later, from lowering the record.
  if (!rowOf(diff, level + 1)) best.passDiff = Math.max(best.passDiff, diff)
}

export const expedition: Feature = {
  shows: {
    [ExpeditionMsg.DATA_REC](player) {
      const { diff, passLevel, hp, foes, chests, today } = keptOf(player.role)
      return { data: { ...bestOf(player.role), diff, passLevel, hp, foes, hired: hired(player, funcId), chests, today } }
    },
  },

  answers: {
    [ExpeditionMsg.DATA_REQ]: player => player.tell(ExpeditionMsg.DATA_REC),

    [ExpeditionMsg.DIFF_CHOSE_REQ](player, { difficulty }) {
      const { role } = player,
        row = tables.EXPEDITION_DIFF.find(({ id }) => id === difficulty)
      // `diff` is 0 until a choice is made, so a second choice in the same cycle is refused.
      // Difficulties open one by one: with 1 finished, 2 may be chosen but 3 may not.
      if (!row || keptOf(role).diff || bestOf(role).passDiff + 1 < difficulty || summaryOf(role).power! < row.cp) return
      begin(player, difficulty)
      player.send(ExpeditionMsg.DIFF_CHOSE_REC, { difficulty })
    },

    [ExpeditionMsg.ENEMY_REQ](player, { combatNum }) {
      if (!rowOf(keptOf(player.role).diff, combatNum)) return
      const { ms, side } = enemyOf(player, combatNum)
      player.send(ExpeditionMsg.ENEMY_REC, { combatNum, sideB: { ms, hs: side.heros.map(({ hero }) => hero) } })
    },

    [ExpeditionMsg.BATTLE_REQ](player, { combatNum }) {
      // `hp` is taken here, before the fight, to be compared by identity when the fight ends.
      const { diff, passLevel, hp } = keptOf(player.role),
        row = rowOf(diff, combatNum)
      if (!row || combatNum !== passLevel + 1) return
      // `enemyOf` gives every hero a health value, so the filter can rely on one. Those who fell
      // in earlier attempts do not return.
      const { side } = enemyOf(player, combatNum),
        foe = { ...side, heros: side.heros.filter(({ hp }) => hp! > 0) },
        plan = { funcId, combat: combatNum, subType: diff, isFinal: true, own: ownSide(player), foe }
      startFight(player, plan, (player, { won, play }) => {
        const { role } = player,
          kept = keptOf(role),
          // a new one that has begun meanwhile stays as it is
          isSameCycle = kept.hp === hp
        // If a new cycle has begun during the fight, its wounds and cleared level stay untouched.
        // A victory still pays its reward, counts towards the best difficulty and is announced.
        if (isSameCycle) noteWounds(role, combatNum, play)
        if (won) {
          if (isSameCycle) kept.passLevel = combatNum
          pass(role, diff, combatNum)
          addToday(role, row.rwd)
          player.changed('cleared', { funcId, floor: combatNum })
        }
        return [ExpeditionMsg.BATTLE_RESULT_REC, { funcId, combatNum, win: won, reward: rewardOf(player, won ? row.rwd : '') }]
      })
    },

    [ExpeditionMsg.GET_CHEST_REQ](player, { id }) {
      const { diff, passLevel, chests } = keptOf(player.role),
        row = tables.EXPEDITION.find(row => row.id === id)
      // The difficulty is compared too, because the request names a row by its id alone and could
      // mean a chest of another one.
      if (!row?.chest || row.diff !== diff || row.level > passLevel || chests.includes(id)) return
      // The list belongs to the kept record, so this push is what bars a second claim.
      chests.push(id)
      addToday(player.role, row.chest)
      reward(player, row.chest)
      player.send(ExpeditionMsg.GET_CHEST_REC, { id })
    },

    [ExpeditionMsg.GET_VIDEO_REQ](player, { combatNum }) {
      const { diff } = keptOf(player.role)
      if (!rowOf(diff, combatNum)) return
      // an earlier cycle had other enemies
      const today = midnight(now()),
        own = keptFights(player.role, funcId).filter(
          ({ data: { replayProfile } }) => replayProfile.story?.combat === combatNum && replayProfile.createDate >= today,
        )
      player.send(ExpeditionMsg.GET_VIDEO_REC, { combatNum, list: [...own, ...othersOn(player, combatNum)] })
    },
  },

  commands: {
    关卡: {
      levels: {
        name: '远征',
        desc: '昆仑秘境本轮已通关的关卡',
        params: ['关卡'],
        run({ role }, [level]) {
          const kept = keptOf(role)
          // The number is not limited. At or beyond the last level there is no next row, so the
          // difficulty counts as finished as well.
          kept.passLevel = Number(level) || 0
          pass(role, kept.diff, kept.passLevel)
        },
      },
      wounds: {
        name: '伤势',
        desc: '昆仑秘境和天界迷宫中每隔一名英雄只剩这些生命',
        params: ['百分比'],
        run({ role }, [share]) {
          const hurt = itemsOf(role, ItemType.HERO).filter((_, i) => i % 2)
          // The heroes at places 1, 3, 5 and so on are hurt, in both records. 30 becomes 0.3; no
          // number becomes 0, which `ownSide` takes as fallen.
          for (const { hp } of [keptOf(role), mazeOf(role)]) for (const { _idHex } of hurt) hp[_idHex] = (Number(share) || 0) / 100
        },
      },
    },
  },
}
