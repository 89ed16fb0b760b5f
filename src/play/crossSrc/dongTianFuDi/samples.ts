/*
 * Opens each popup of the domains, from HappySpace to HappySpace7, by a function of the same name.
 * HappySpace, HappySpace4 and HappySpace5 go through show(), which asks for data or takes a table
 * row before opening; the others need no more than openUI().
 */
import { LogicModule } from '../../../frame/LogicModule'
import { TplMan } from '../../../frame/tpl/TplMan'
import { DongTianFuDiMsg, GMMsg, SystemMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { HappySpace2Man } from './HappySpace2Man'
import { HappySpace3Man } from './HappySpace3Man'
import { HappySpace4Man } from './HappySpace4Man'
import { HappySpace5Man } from './HappySpace5Man'
import { HappySpace6Man } from './HappySpace6Man'
import { HappySpace7Man } from './HappySpace7Man'

export const HappySpace = () => Managers.dongTianFuDiSelfMan.show()
export const HappySpace1 = () => Managers.dongTianFuDiMainMan.openUI()
export const HappySpace2 = () => HappySpace2Man.getIns().openUI()
export const HappySpace3 = () => HappySpace3Man.getIns().openUI()
/** After an hour. */
export const HappySpace4 = () => {
  // The order counts: the domain's data is asked for before the hour is added, and the heartbeat
  // follows, so that the popup, opened last, can work out the elapsed time.
  LogicModule.sendMsg(DongTianFuDiMsg.SELF_DATA_REQ)
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'hour', params: ['1'] })
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  HappySpace4Man.getIns().show(TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, 1)!)
}
export const HappySpace5 = () => HappySpace5Man.getIns().show(TplMan.getTplInfo(TplName.DONGTAIFUDI_BASE, 101)!, 1)
export const HappySpace6 = () => HappySpace6Man.getIns().openUI()
export const HappySpace7 = () => HappySpace7Man.getIns().openUI()
