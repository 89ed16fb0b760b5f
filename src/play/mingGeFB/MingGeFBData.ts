import { TplMan } from '../../frame/tpl/TplMan'
import type { Chapter, PlayTimes } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { Tries } from '../floors/Tries'

export type Mission = Row<'MING_GE_FB_MISSION'>
type MissionKey = Pick<Mission, 'id' | 'chapter' | 'challenge'>

const tries = new Tries(FuncId.MING_GE_FB)
let chapters: Record<number, Chapter> = {}

/** How far the player is in the destiny dungeon. */
export const MingGeFBData = {
  tries,

  setData(data: { chapters: Record<number, Chapter>; playTimes?: PlayTimes }): void {
    chapters = data.chapters
    tries.set(data.playTimes)
  },
  setChapter: (id: number, chapter: Chapter): void => void (chapters[id] = chapter),

  /** Tries left, how many more can be bought today, and the price of the next in ingots. */
  get leftTimes(): number {
    return tries.left
  },
  get leftBuyTimes(): number {
    return tries.leftToBuy
  },
  get buyTimesCost(): number {
    return tries.price
  },

  /** Which conditions of a mission were ever met. */
  getChallenge: (chapter: number, missionId: number): boolean[] => chapters[chapter]?.met[missionId] ?? [],

  /** The ground that a mission is fought on. */
  getBattleBg(combat: number): string {
    const { chapter = 0 } = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, combat) ?? {}
    return `common/${TplMan.getTplInfo(TplName.MING_GE_FB_CHAPTER, chapter)?.bg ?? 'battle_bg1'}.jpg`
  },

  missionsOf: (chapter: number): Mission[] => TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, null, { chapter }) ?? [],

  /** The stars earned on a mission: one for each condition. */
  starsOf: ({ id, chapter, challenge }: MissionKey): number =>
    MingGeFBData.getChallenge(chapter, id).slice(0, challenge.split(':').length).filter(Boolean).length,

  /** The stars earned in a chapter. */
  starsIn: (chapter: number): number => MingGeFBData.missionsOf(chapter).reduce((sum, mission) => sum + MingGeFBData.starsOf(mission), 0),

  /** The first mission without a star, or the last one. */
  get next(): Mission | undefined {
    const missions = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION) ?? []
    return missions.find(mission => !MingGeFBData.starsOf(mission)) ?? missions.at(-1)
  },

  /** Whether a chest of a chapter is out of reach (0), can be claimed (1) or is open (2), in rising order. */
  chestsOf(chapter: number): { row: Row<'MING_GE_FB_CHEST'>; state: 0 | 1 | 2 }[] {
    const stars = MingGeFBData.starsIn(chapter)
    return (TplMan.getTplInfo(TplName.MING_GE_FB_CHEST, null, { chapter }) ?? []).map((row, i) => ({
      row,
      state: chapters[chapter]?.chests.includes(i) ? 2 : stars >= row.star ? 1 : 0,
    }))
  },
}
