import { int, table, text } from './table'
import { season, tier } from './tier'

/** Arena, championship and leaderboards. */
export const arena = {
  ARENA_DAY_PRIZE: table('竞技场每日奖励', tier),
  ARENA_SEASON_PRIZE: table('竞技场赛季奖励', season),
  /** For so many challenges in a week. */
  ARENA_WEEK_PRIZE: table('竞技场每周宝箱', { id: int('id'), num: int('num'), prize: text('prize') }),
  CHAMPION_PRIZE: table('冠军赛排行榜奖励', season),
  /** The banners of the leaderboards: the tab that each stands on, and the function that must be open. */
  RANK_LIST: table('榜单列表', { banner: int('榜单'), tab: int('页签'), funcId: int('功能ID') }),
}
