/*
 * Opens the two cross-server screens, the second also for a server without a group.
 */
import { GameData } from '../../../frame/GameData'
import { Managers } from '../../Managers'

export const KuaFu1 = () => Managers.kuaFu1Man.openUI()
export const KuaFu2 = () => Managers.kuaFu2Man.openUI()
/** A server that plays alone. */
export const KuaFuSingle = () => {
  const { crossSrv } = GameData.getIns()
  crossSrv.enabled = false
  KuaFu2()
  // Restored at once, since crossSrv is shared game data.
  crossSrv.enabled = true
}
