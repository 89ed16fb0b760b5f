/*
 * Brings up the popups and pages of the trials in a given state, through the same `show` and
 * `openTrial` calls that the game uses. The activities have to be running, since their trials are
 * read from the store.
 */
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { SanctuaryPreviewMan } from '../sanctuary/SanctuaryPreviewMan'
import { Manhuang1Man } from './Manhuang1Man'
import { Manhuang2Man } from './Manhuang2Man'
import { ReckLessTaskStore } from './ReckLessTaskStore'
import { ReckLessVIdeoMan } from './ReckLessVIdeoMan'

export const Manhuang1 = () => Manhuang1Man.getIns().show(1)
export const Manhuang2 = () => {
  Manhuang1()
  // The items given up are borrowed from the first popup's list for grade 2, so `Manhuang1` has to
  // run first, and grade and list must match.
  Manhuang2Man.getIns().show(ReckLessTaskStore.find(1)!, 2, Manhuang1Man.getIns().uiView.list2.array as [])
}
export const ReckLessVIdeo = () => ReckLessVIdeoMan.getIns().show(1)
export const SanctuaryPreview = () => SanctuaryPreviewMan.getIns().show(TplMan.getTplInfo(TplName.RECK_LESS_TASK_LEVEL, 1)!.fightId)
/** A volume that is done. */
export const ManhuangNext = () => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'volume', params: [] })
  // Shows activity 2; if it isn't in the store, `checkOpen` refuses with a notice.
  Managers.reckLessTaskMan.openTrial(2)
}
