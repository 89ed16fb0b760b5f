/*
 * Works out yes or no for the dots of the guild hub by comparing what the guild store holds now
 * with table rows, the player's position or his own notes. No result is kept, so an answer holds
 * for the moment of the call.
 */
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { mayInGuild } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { MyGuildStore } from './MyGuildStore'

const store = MyGuildStore

/** Where something waits for a member, by the dots of the hub. */
export const guildDots = {
  // Looks at the first log alone, so the newest must stand first. Without logs or without a note
  // both sides are 0, and no dot shows.
  dotLog: () => (store.logs[0]?.time ?? 0) > (GameData.getIns().master.readNoteBook(store.GUILDREADTIME) ?? 0),
  dotMember: () => store.applications.length > 0 && mayInGuild(store.myPosition, 'applications'),
  dotActive: () => {
    const { active } = store
    return !!active && TplMan.getTplInfo(TplName.GUILD_ACTIVE)!.some(({ id }) => id <= active.level && !active.got.includes(id))
  },
  dotBoss: () => {
    const { freeTimes = 0 } = TplMan.getTplInfo(TplName.BATTLE_TIMES, FuncId.GUILD_BOSS) ?? {}
    return Managers.funcMan.checkFuncOpen(FuncId.GUILD_BOSS, false) && freeTimes > (store._myGuildBossData.playTimes.freeTimes?.[1] ?? 0)
  },
  dotSkill: () => [1, 2, 3, 4].some(store.canLightJobSkill),
  dotEnvelope: () => store.envelopes.list.some(store.canGrab),
  dotDonate: () => {
    const { num, got } = store.donation,
      canPay = (TplMan.getTplInfo(TplName.GUILDDONATE) ?? []).some(({ cost }) => ItemUtil.checkEnough(cost)),
      chests = TplMan.getTplInfo(TplName.GUILDDONATEPRIZE) ?? []
    // Either reason is enough. A chest with num 50 counts from a donation num of 50 on, until its
    // id is in got.
    return (store.isCanDonateToday() && canPay) || chests.some(chest => chest.num <= num && !got.includes(chest.id))
  },
}
