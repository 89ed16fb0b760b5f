import { clock } from '../../../engine'
import { LogicModule } from '../../../frame/LogicModule'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { DongTianFuDiMsg, type ItemCount } from '../../../protocol'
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
/** After a night. */
export const HappySpace4 = () => {
  HappySpace4Man.getIns().show(TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, 1)!)
  const items = ItemUtil.splitStr2Arr('0:0:96000#0:4:48000#3:100001:480#2:1004:1#2:1009:1#2:1014:2') as ItemCount[]
  clock.once(300, HappySpace4Man, () => LogicModule.exeMsg(DongTianFuDiMsg.SELF_LOOK_RWD_REC, { reward: { items } }))
}
export const HappySpace5 = () => HappySpace5Man.getIns().show(TplMan.getTplInfo(TplName.DONGTAIFUDI_BASE, 101)!, 1)
export const HappySpace6 = () => HappySpace6Man.getIns().openUI()
export const HappySpace7 = () => HappySpace7Man.getIns().openUI()
