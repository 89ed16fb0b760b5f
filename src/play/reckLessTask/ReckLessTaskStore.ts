import type { Trial } from '../../protocol'

/** How far the player is in each activity of the trial. */
export const ReckLessTaskStore = {
  trials: [] as Trial[],

  find: (activeId: number): Trial | undefined => ReckLessTaskStore.trials.find(trial => trial.activeId === activeId),

  update(item: Trial): void {
    ReckLessTaskStore.trials = ReckLessTaskStore.trials.map(trial => (trial.activeId === item.activeId ? item : trial))
  },

  /** The time of an activity is up. */
  drop(activeId: number): void {
    ReckLessTaskStore.trials = ReckLessTaskStore.trials.filter(trial => trial.activeId !== activeId)
  },

  /** Whether a stage of the present volume is cleared. */
  isPassLevel: (activeId: number, level: number): boolean => level <= (ReckLessTaskStore.find(activeId)?.level ?? 0),
}
