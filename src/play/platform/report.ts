import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { morlan } from './PlatformSdk'

/** What the publisher's platform is told of. */
export const Occasion = {
  SRV_SELECT: 1,
  CREATE_ROLE: 2,
  SRV_LOGIN: 3,
  LEVEL_UP: 4,
} as const
type Occasion = (typeof Occasion)[keyof typeof Occasion]

const senders = { 1: 'reportSrvSelect', 2: 'reportCreateRole', 3: 'reportSrvLogin', 4: 'reportLevelUp' } as const
const seconds = (ms: number) => Math.ceil(ms / 1000)

/** Tells the publisher's platform, where the client runs on it. All values but the occasion are texts. */
export function report(occasion: Occasion) {
  const { zoneIndex, zoneName, master, serverTime } = GameData.getIns()
  const zone = { serverindex: `${zoneIndex}`, serverid: `${zoneIndex}`, servername: zoneName }
  // who has only chosen a server has no role yet
  const ofRole = (value: string | number) => (occasion === Occasion.SRV_SELECT ? '' : `${value}`)
  const record = GlobalConfig.isNative
    ? {
        type: occasion,
        ...zone,
        roleID: ofRole(master.idHex),
        roleName: ofRole(master.name),
        roleLevel: ofRole(master.level),
        roleCombatVal: ofRole(master.cp),
        vip: ofRole(master.vip),
        moneynum: ofRole(master.wallet.m1),
        roleCreateTime: ofRole(seconds(master.archive.createTime)),
        levelChangeTime: occasion === Occasion.LEVEL_UP ? `${seconds(serverTime)}` : '',
      }
    : {
        datatype: occasion,
        ...zone,
        roleid: ofRole(master.idHex),
        rolename: ofRole(master.name),
        rolelevel: ofRole(master.level),
        fightvalue: ofRole(master.cp),
      }
  morlan()?.[senders[occasion]](record)
}
