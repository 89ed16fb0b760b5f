import { MingGePrayMan } from './MingGePrayMan'
import { DestinyPrayRwdMan } from './DestinyPrayRwdMan'
import { DestinyRecordMan } from './DestinyRecordMan'
import { DestinyShopMan } from './DestinyShopMan'
import { DestinyTuJMan } from './DestinyTuJMan'

export const DestinyPray = () => MingGePrayMan.getIns().openUI()
export const DestinyPrayRwd = () => DestinyPrayRwdMan.getIns().show(3)
export const DestinyRecord = () => DestinyRecordMan.getIns().openUI()
export const DestinyShop = () => DestinyShopMan.getIns().openUI()
export const DestinyTuJ = () => DestinyTuJMan.getIns().openUI()
