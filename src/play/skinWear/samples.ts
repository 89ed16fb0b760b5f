/** How to open the screens of skins, by their names. */
import type { Prop } from '../../frame/data/Bag'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { LihuiMan } from './LihuiMan'
import { LihuitipsMan } from './LihuitipsMan'
import { SkinGetMan } from './SkinGetMan'

/**
 * Picks by place in the table, not by id.
 */
const skinOf = (index: number) => TplMan.getTplInfo(TplName.SKIN_ACTIVE_ITEM)![index]
/**
 * Needs this hero in the bag; the ! only satisfies the type.
 */
export const Lihui = () => LihuiMan.getIns().show(GameData.getIns().bag.hero.list.find(({ baseTpl }) => baseTpl.name === '狐十七')!)
export const Lihuitips = () => {
  const { id: tid } = skinOf(1)
  // The tip offers its button only for a prop with an _idHex, so any non-empty one will do to show
  // it.
  LihuitipsMan.getIns().show({ _idHex: 'a', type: 3, tid, num: 1, baseTpl: TplMan.getTplInfo(TplName.PROP, tid)! } as Prop)
}
export const SkinGet = () => SkinGetMan.getIns().showGetInfoSkin(skinOf(0).skinId)
