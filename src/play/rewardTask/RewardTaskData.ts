import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Bodies, RewardTask } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { HeroUtil } from '../hero/HeroUtil'

type TaskRow = Row<'REWARDTASK_DATA'>
/** The states of a task. */
export const OFFERED = 0,
  RUNNING = 1,
  FINISHED = 2

/** The errands that are offered and those that heroes are out for. */
export const RewardTaskData = {
  list: [] as RewardTask[],
  freeRefresh: 0,
  refreshCost: '',

  /** Offers anew, or everything. */
  set(record: Bodies['22.2']): void {
    Object.assign(RewardTaskData, record)
  },

  start(task: RewardTask): void {
    RewardTaskData.list = RewardTaskData.list.map(old => (old._idHex === task._idHex ? task : old))
  },

  remove(...ids: string[]): void {
    RewardTaskData.list = RewardTaskData.list.filter(({ _idHex }) => !ids.includes(_idHex))
  },

  rowOf: ({ tid }: RewardTask): TaskRow => TplMan.getTplInfo(TplName.REWARDTASK_DATA, tid)!,

  /** A running task is finished when its time is up. */
  stateOf: ({ state, endTime }: RewardTask): number => (state === RUNNING && GameData.getIns().serverTime >= endTime ? FINISHED : state),

  /** Neither begun meanwhile nor gone. */
  isOffered: ({ _idHex }: RewardTask): boolean => RewardTaskData.list.some(task => task._idHex === _idHex && task.state === OFFERED),

  isRunning: ({ _idHex }: RewardTask): boolean =>
    RewardTaskData.list.some(task => task._idHex === _idHex && RewardTaskData.stateOf(task) === RUNNING),

  get hasFinished(): boolean {
    return RewardTaskData.list.some(task => RewardTaskData.stateOf(task) === FINISHED)
  },

  /** When the next task will be finished, if any runs. */
  get nextEnd(): number {
    const { list, stateOf } = RewardTaskData
    return Math.min(...list.filter(task => stateOf(task) === RUNNING).map(({ endTime }) => endTime))
  },

  isOut: ({ idHex }: HeroData): boolean => RewardTaskData.list.some(({ heros }) => heros.includes(idHex!)),

  campsOf: ({ camps }: TaskRow): number[] => StrUtil.splitToNumArr(camps),

  /** Every named camp stands for a hero of its own, and one hero must have the star. */
  fits(row: TaskRow, heroes: HeroData[]): boolean {
    const camps = RewardTaskData.campsOf(row),
      count = (list: number[], camp: number) => list.filter(other => other === camp).length,
      own = heroes.map(({ baseTpl }) => baseTpl.camp)
    return (
      heroes.length === row.heroNum &&
      camps.every(camp => count(own, camp) >= count(camps, camp)) &&
      heroes.some(({ baseTpl }) => baseTpl.star >= row.star)
    )
  },

  /** The weakest heroes that fit; nothing where none do. */
  choose(row: TaskRow, free: HeroData[]): HeroData[] | undefined {
    const power = new Map(free.map(hero => [hero, HeroUtil.getCP(hero)])),
      weakest = free.toSorted((a, b) => power.get(a)! - power.get(b)!),
      teams = weakest.filter(({ baseTpl }) => baseTpl.star >= row.star).map(first => teamAround(row, first, weakest))
    return teams.find(team => RewardTaskData.fits(row, team))
  },
}

/** Adds to one hero the weakest others that the camps ask for, then any. */
function teamAround(row: TaskRow, first: HeroData, weakest: HeroData[]): HeroData[] {
  const team = [first],
    camps = RewardTaskData.campsOf(row),
    add = (camp?: number) => team.push(...weakest.filter(hero => !team.includes(hero) && (!camp || hero.baseTpl.camp === camp)).slice(0, 1))
  if (camps.includes(first.baseTpl.camp)) camps.splice(camps.indexOf(first.baseTpl.camp), 1)
  for (const camp of camps) add(camp)
  for (let missing = row.heroNum - team.length; missing > 0; missing--) add()
  return team
}
