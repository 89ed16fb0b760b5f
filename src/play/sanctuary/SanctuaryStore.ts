import { TplMan } from '../../frame/tpl/TplMan'
import type { Sanctuary } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'

/** How far the player is in the sanctuary. */
export const SanctuaryStore = {
  /** Missing until the server has told it, and when its time is up. */
  data: undefined as Sanctuary | undefined,

  /** The stages of the present volume. */
  get stages(): Row<'SANCTUARY_LEVEL'>[] {
    const sanId = SanctuaryStore.data?.levelGroup ?? 0
    return (TplMan.getTplInfo(TplName.SANCTUARY_LEVEL, null, { sanId }) ?? []).sort((a, b) => a.level - b.level)
  },

  /** Whether a stage of the present volume is cleared. */
  isPassLevel: (level: number): boolean => level <= (SanctuaryStore.data?.level ?? 0),

  /** There is a stage to be fought. */
  get isOpen(): boolean {
    return SanctuaryStore.stages.some(({ level }) => !SanctuaryStore.isPassLevel(level))
  },
}
