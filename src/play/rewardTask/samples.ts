import { RewardTaskData } from './RewardTaskData'
import { RewardTaskDispatchMan } from './RewardTaskDispatchMan'

/** The task of the highest grade that is offered. */
export const RewardTaskDispatch = () => {
  const [task] = RewardTaskData.list.toSorted((a, b) => b.tid - a.tid)
  RewardTaskDispatchMan.getIns().show(task)
}
