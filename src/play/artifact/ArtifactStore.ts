import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import type { ArtifactRecord } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { LevelUpResultMan } from '../common/LevelUpResultMan'

const { bag, master, task } = GameData.getIns()
const untouched = { enabled: false, level: 1, levelWishValue: 0, skillLevel: 1, refineLevel: 0, sealNum: 0 }
const known: Record<number, ArtifactRecord> = {}
/** The level of each before its last rise. */
const levelBefore: Record<number, number> = {}

/** There is a record of every artifact, unlocked or not. */
const recordOf = (tid: number): ArtifactRecord => ({ ...untouched, ...known[tid], tid })

/** Whether a step can be taken: there is one, and the player can pay for it. */
const canStep = (row: { isTop: number; costPropNum: number; costM0: number } | undefined, prop: number) =>
  !!row && !row.isTop && bag.prop.getNum(TplMan.getGlobalValue(prop)) >= row.costPropNum && master.wallet.m0 >= row.costM0

/** How far each of the player's artifacts is, and what that is worth. */
export const ArtifactStore = {
  setArtifactData(data: ArtifactRecord[]): void {
    for (const item of data) ArtifactStore.updateItem(item)
  },

  updateItem(item: ArtifactRecord): void {
    const { level } = ArtifactStore.getArtifactById(item.tid)
    if (item.level > level) levelBefore[item.tid] = level
    known[item.tid] = item
  },

  getArtifactById: recordOf,

  /** All artifacts, in the order in which they are unlocked. */
  get allArtifactArr(): number[] {
    return (TplMan.getTplInfo(TplName.ARTIFACT_BASE) ?? []).map(({ id }) => id)
  },

  isOneOk: (tid: number): boolean => ArtifactStore.getArtifactById(tid).enabled,
  isAllOk: (): boolean => ArtifactStore.allArtifactArr.every(ArtifactStore.isOneOk),
  haveArtifact: (): boolean => ArtifactStore.allArtifactArr.some(ArtifactStore.isOneOk),

  /** The one that is to be unlocked next, or else the first. */
  getShowTid: (): number => ArtifactStore.allArtifactArr.find(tid => !ArtifactStore.isOneOk(tid)) ?? ArtifactStore.allArtifactArr[0],

  getArtifactName: (tid: number, level: number, refineLevel: number): string =>
    `${TplMan.getTplInfo(TplName.ARTIFACT_BASE, tid)?.name} Lv.${level}${refineLevel ? `+${refineLevel}` : ''}`,

  // what stands at the levels of an artifact; `level` is that of the player's own where nothing is said
  getLevelRow: (tid: number, { level }: ArtifactRecord = recordOf(tid)): Row<'ARTIFACT_LEVEL'> | undefined =>
    TplMan.getTplInfo(TplName.ARTIFACT_LEVEL, tid)?.[level],
  getSkillRow: (tid: number, { skillLevel }: ArtifactRecord = recordOf(tid)): Row<'ARTIFACT_SKILL'> | undefined =>
    TplMan.getTplInfo(TplName.ARTIFACT_SKILL, tid)?.[skillLevel],
  getRefineRow: (tid: number, { refineLevel }: ArtifactRecord = recordOf(tid)): Row<'ARTIFACT_REFINE'> | undefined =>
    TplMan.getTplInfo(TplName.ARTIFACT_REFINE, tid)?.[refineLevel],

  /** The skill levels that bring attributes of their own. */
  getSpecialRows: (tid: number): Row<'ARTIFACT_SKILL'>[] =>
    Object.values(TplMan.getTplInfo(TplName.ARTIFACT_SKILL, tid) ?? {}).filter(({ attr }) => attr),

  /** What it gives the whole team by its level. */
  getArtifactAttr: (tid: number): Attr[] => AttrType.splitStr2Arr(ArtifactStore.getLevelRow(tid)?.attrTotal),

  /** What so many seals add. */
  getSealAttr: (count: number): Attr[] =>
    AttrType.splitStr2Arr(TplMan.getGlobalValue(GlobalId.ARTIFACT_SEAL_ATTR, 1)).map(({ type, value }) => ({ type, value: value * count })),

  /** What it adds to each hero of the line-up that carries it; nothing for -1, 0 or one that is locked. */
  getArtifactCpAttr(tid: number): Attr[] {
    const { enabled, skillLevel, sealNum } = ArtifactStore.getArtifactById(tid),
      attrs = ArtifactStore.getArtifactAttr(tid)
    if (!enabled) return []
    AttrType.mergeArr2Arr(attrs, ArtifactStore.getSealAttr(sealNum))
    for (const { level, attr } of ArtifactStore.getSpecialRows(tid))
      if (level <= skillLevel) AttrType.mergeArr2Arr(attrs, AttrType.splitStr2Arr(attr))
    return attrs
  },

  getArtifactCp: (tid: number): number => AttrType.attrArr2CP(ArtifactStore.getArtifactCpAttr(tid)),

  /** What the last rise of its level has brought. */
  getLevelUpData(tid: number): ReturnType<typeof LevelUpResultMan.getShowData> {
    const own = ArtifactStore.getArtifactById(tid),
      before = levelBefore[tid] ?? own.level,
      attrs = AttrType.splitStr2Arr(ArtifactStore.getLevelRow(tid, { ...own, level: before })?.attrTotal),
      next = ArtifactStore.getArtifactAttr(tid)
    return LevelUpResultMan.getShowData(
      TplMan.getTplInfo(TplName.ARTIFACT_BASE, tid)!.name,
      before,
      own.level,
      attrs.map((attr, i) => ({ ...attr, nextValue: next[i].value })),
    )
  },

  getTasks: (tid: number): number[] => TplMan.getTplInfo(TplName.ARTIFACT_BASE, tid)?.task.split('#').filter(Boolean).map(Number) ?? [],
  isClaimed: (taskId: number): boolean => task.isCompleted(FuncId.ARTIFACT, taskId),
  canClaim: (taskId: number): boolean => task.checkComplete(FuncId.ARTIFACT, taskId) && !ArtifactStore.isClaimed(taskId),

  isDotLevel: (tid: number): boolean => canStep(ArtifactStore.getLevelRow(tid), GlobalId.ARTIFACT_LEVEL_PROP),
  isDotSkill(tid: number): boolean {
    const row = ArtifactStore.getSkillRow(tid)
    return ArtifactStore.getArtifactById(tid).level >= (row?.artifactLevel ?? 0) && canStep(row, GlobalId.ARTIFACT_SKILL_PROP)
  },
  isDotRefine: (tid: number): boolean => canStep(ArtifactStore.getRefineRow(tid), GlobalId.ARTIFACT_REFINE_PROP),
  isDotSeal: (tid: number): boolean => ArtifactStore.getSealsLeft(tid) > 0,

  /** How many seals the player can use now; none where there are more than the level allows. */
  getSealsLeft(tid: number): number {
    const { level, sealNum } = ArtifactStore.getArtifactById(tid),
      { propNumLimit = 0 } = TplMan.getTplInfo(TplName.ARTIFACT_SEAL, level) ?? {}
    return Math.max(0, Math.min(bag.prop.getNum(TplMan.getGlobalValue(GlobalId.ARTIFACT_SEAL_PROP)), propNumLimit - sealNum))
  },

  /** Whether anything waits for the player: the reward of a task that unlocks, an artifact that his look unlocks, or a step of any. */
  artifactDotShow(): boolean {
    const tasks = ArtifactStore.getTasks(ArtifactStore.getShowTid())
    if (!ArtifactStore.isAllOk()) return tasks.some(ArtifactStore.canClaim) || tasks.every(ArtifactStore.isClaimed)
    const { isDotLevel, isDotSkill, isDotRefine, isDotSeal } = ArtifactStore
    return ArtifactStore.allArtifactArr.some(tid => [isDotLevel, isDotSkill, isDotRefine, isDotSeal].some(isOn => isOn(tid)))
  },
}
