/*
 * Unlocks a player's artifacts and raises their level, skill, refinement and seals on request. A
 * handler looks up the player's own record, checks the step or limit that applies, pays through
 * spend and only then changes the record, which also sends it to the player. What spend has noted
 * per artifact is what a reset gives back, so props spent by another way would be lost to it.
 */
import { ArtifactMsg, type ArtifactRecord, ItemType } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { artifact as tables } from '../../templates/artifact'
import { globalNumber, rowOf } from '../../templates/rows'
import { isLucky } from '../chance'
import { isCount, pay } from './bag'
import { artifactsOf, stepOf, untouched } from '../battle/artifacts'
import type { Feature, Player } from '../Player'
import { reward } from '../system'
import { claimedOf } from '../task/task'

/** The wish value of a request, and how often of a hundred times it is the larger one. */
const WISH = 10,
  MUCH = 30,
  LUCK = 20

const find = ({ role }: Player, tid: number) => artifactsOf(role).list.find(own => own.tid === tid)
/**
 * A locked artifact counts as missing, so nothing can be raised before it is enabled.
 */
const findOpen = (player: Player, tid: number) => {
  const own = find(player, tid)
  return own?.enabled ? own : undefined
}
const tasksOf = (tid: number) => rowOf('ARTIFACT_BASE', tid)!.task.split('#').map(Number)

/** Takes props and copper, and remembers the props: a reset returns them. */
function spend(player: Player, tid: number, prop: number, num: number, m0 = 0): boolean {
  const id = globalNumber(prop)
  // Props and copper go in one payment, and a refused one leaves the notes untouched. Only the
  // props are noted, so a reset returns no copper.
  if (!pay(player, `3:${id}:${num}#0:0:${m0}`)) return false
  const used = (artifactsOf(player.role).used[tid] ??= {})
  used[id] = (used[id] ?? 0) + num
  return true
}

/** Tells how an artifact is now; the line-up that carries it may be stronger. */
function change(player: Player, own: ArtifactRecord, values: Partial<ArtifactRecord>) {
  // The record is changed in place and sent whole, so the stored artifact and the one told are the
  // same.
  player.send(ArtifactMsg.ARTIFACT_ONE_REC, { item: Object.assign(own, values) })
  player.changed('heroes')
}

/** Artifacts are unlocked by their tasks, and then raised in four ways. */
export const artifact: Feature = {
  enter: player => player.send(ArtifactMsg.ARTIFACT_DATA_REC, { data: artifactsOf(player.role).list }),

  answers: {
    [ArtifactMsg.ARTIFACT_ENABELE_ASK](player, { tid }) {
      const own = find(player, tid)
      if (!own || own.enabled || !tasksOf(tid).every(id => claimedOf(player.role, FuncId.ARTIFACT).includes(id))) return
      change(player, own, { enabled: true })
      player.send(ArtifactMsg.ARTIFACT_ENABELE_REC, { tid })
    },

    [ArtifactMsg.ARTIFACT_LEVELUP_ASK](player, { tid }) {
      // Each paid try adds 10 to the wish value, or 30 in twenty of a hundred cases, and gains one
      // level at most. With a totalWish of 100, a value of 80 becomes 90 and stays, or 110 and
      // rises; the 110 is kept for the next level.
      const own = findOpen(player, tid),
        row = own && stepOf('ARTIFACT_LEVEL', tid, own.level),
        ok = !!row && !row.isTop && spend(player, tid, GlobalId.ARTIFACT_LEVEL_PROP, row.costPropNum, row.costM0),
        levelWishValue = (own?.levelWishValue ?? 0) + (isLucky(LUCK) ? MUCH : WISH),
        levelChange = ok && levelWishValue >= row.totalWish
      if (ok) change(player, own!, { levelWishValue, level: row.level + Number(levelChange) })
      // Sent even when nothing was paid, with both flags false, unlike the other ways of raising,
      // which then stay silent.
      player.send(ArtifactMsg.ARTIFACT_LEVELUP_REC, { ok, levelChange })
    },

    [ArtifactMsg.ARTIFACT_SKILLUP_ASK](player, { tid }) {
      const own = findOpen(player, tid),
        row = own && stepOf('ARTIFACT_SKILL', tid, own.skillLevel)
      // The artifact's own level limits its skill, and this is checked before anything is taken.
      if (!row || row.isTop || own.level < row.artifactLevel) return
      if (spend(player, tid, GlobalId.ARTIFACT_SKILL_PROP, row.costPropNum, row.costM0)) change(player, own, { skillLevel: row.level + 1 })
    },

    [ArtifactMsg.ARTIFACT_REFINEUP_ASK](player, { tid }) {
      const own = findOpen(player, tid),
        row = own && stepOf('ARTIFACT_REFINE', tid, own.refineLevel)
      if (!row || row.isTop) return
      if (spend(player, tid, GlobalId.ARTIFACT_REFINE_PROP, row.costPropNum, row.costM0))
        change(player, own, { refineLevel: row.level + 1 })
    },

    [ArtifactMsg.ARTIFACT_SEALUP_ASK](player, { tid, num }) {
      const own = findOpen(player, tid)
      // A request goes through whole or not at all: with 8 seals of 10, 2 more fit, but 3 are
      // refused and cost nothing.
      if (!own || !isCount(num) || own.sealNum + num > sealsOf(own)) return
      if (spend(player, tid, GlobalId.ARTIFACT_SEAL_PROP, num)) change(player, own, { sealNum: own.sealNum + num })
    },

    [ArtifactMsg.ARTIFACT_REDO_ASK](player, { tid }) {
      const own = findOpen(player, tid),
        { used } = artifactsOf(player.role)
      if (!own) return
      reward(
        player,
        Object.entries(used[tid] ?? {})
          .map(([id, num]) => `${ItemType.PROP}:${id}:${num}`)
          .join('#'),
      )
      // Forgotten once returned, or the next reset would pay the same props again.
      delete used[tid]
      change(player, own, untouched)
    },
  },
}

/** How many seals an artifact takes at its level. */
const sealsOf = ({ level }: ArtifactRecord) => tables.ARTIFACT_SEAL.find(row => row.level === level)!.propNumLimit
