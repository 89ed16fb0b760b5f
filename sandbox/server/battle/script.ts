import type { BattleScript, BattleSide, BattleStory, HeroEntry, TeamEntry } from '../../../src/protocol'
import { samples } from '../../templates'
import { newHero } from '../bag'
import { now } from '../clock'
import { newId } from '../Store'
import { type FightRecord, HP, HP_CUR } from './FightRecord'

/** Rounds after which a fight ends undecided. */
export const ROUND_MAX = 15

/** Who fights on one side. */
export interface LineUp {
  name: string
  /** Heroes by their slots: "1:100105#5:100303". */
  heros: string
  level: number
  artifact?: number
  /** Skins by slot. */
  skins?: Record<number, number>
}

/** How a side stands when the fight begins. `pid` counts both sides: 1 to 9 and 11 to 19, the artifacts 10 and 20. */
export function enter({ heros, level, artifact, skins = {} }: LineUp, team: number): TeamEntry {
  const first = (team - 1) * 10
  return {
    team,
    artifact: artifact ? { pid: first + 10, tid: artifact } : undefined,
    heros: heros.split('#').map((entry): HeroEntry => {
      const [pos, heroTid] = entry.split(':').map(Number),
        raw = attributes(heroTid, level)
      return {
        pid: first + pos,
        heroTid,
        team,
        pos,
        level,
        skin: skins[pos] ?? 0,
        attr: { self: { raw: { ...raw, [HP_CUR]: raw[HP] } } },
        buff: { list: [] },
      }
    }),
  }
}

/** A finished fight as the client gets it. */
export function finish(record: FightRecord, a: LineUp, b: LineUp, story?: BattleStory): BattleScript {
  const { teams, rounds, performance } = record,
    end = record.state(),
    startTime = now(),
    sides = [a, b].map((lineUp, i): BattleSide => ({ ms: { profile: { name: lineUp.name } }, hs: teams[i].heros.map(recordOf) })),
    ends = sides.map(({ hs }, i) => ({
      heros: teams[i].heros.map(({ pid, pos }, n) => ({
        idHex: hs[n]._idHex,
        pos,
        performance: performance[pid] ?? { damage: 0, heal: 0 },
      })),
    }))
  return {
    _idHex: newId(),
    a: sides[0],
    b: sides[1],
    teamEnd: { a: ends[0], b: ends[1] },
    story,
    startTime,
    endTime: startTime + end.at,
    roundMax: ROUND_MAX,
    rounds,
    end,
  }
}

const recordOf = ({ heroTid: tid, level, skin }: HeroEntry) => ({ ...newHero(), _idHex: newId(), tid, num: 1, level, skin })

function attributes(tid: number, level: number): Record<number, number> {
  const { baseAttr, growAttr } = samples.HERO!.find(row => row.id === tid)!,
    read = (text: string) => text.split('#').map(pair => pair.split(':').map(Number)),
    raw = Object.fromEntries(read(baseAttr))
  for (const [type, value] of read(growAttr)) raw[type] += value * (level - 1)
  return raw
}
