import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Row, TplName } from '../../protocol/tables'

type RaceTower = Row<'RACE_TOWER_BASE'>

/** The towers of the camps, by type. */
export const raceTowers = (): RaceTower[] => (TplMan.getTplInfo(TplName.RACE_TOWER_BASE) ?? []).sort((a, b) => a.type - b.type)

/** The name of a tower; type 0 is that of all camps. */
export const towerName = (type: number): string => raceTowers().find(row => row.type === type)?.name ?? '玲珑塔'

/** What keeps a tower closed: the stage of the story that opens it, else the days on which it is open. */
export function closedBy({ limitLevel, openWeek }: RaceTower): { stage: number } | { days: string } | undefined {
  const days = [...openWeek.split('#'), '6', '7'],
    today = TimeUtil.getToday() || 7
  if (GameData.getIns().master.missionId < limitLevel) return { stage: limitLevel }
  return days.some(day => Number(day) === today) ? undefined : { days: `周${days.join('/')}` }
}
