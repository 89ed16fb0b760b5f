import { GiftCodeMsg, MasterMsg, PersonalMsg, type Profile } from '../../../src/protocol'
import { personal as tables } from '../../templates/personal'
import { pay } from '../bag/bag'
import { now } from '../clock'
import { refusalOf } from './names'
import { detailOf, find, summaryOf } from '../people'
import type { Feature, Player } from '../Player'
import { keep } from '../Store'
import { refuse, reward } from '../system'

/** What a new name costs, but for the first one. */
const NEW_NAME = '0:1:200'
/** What a gift code brings, once a role. */
const codes: Record<string, string> = { YUNJUAN666: '0:1:200#0:0:100000#3:100022:2' }

const soundsOf = keep('sounds', () => ({ music: true, soundEffects: true, voice: true }))
const codesOf = keep('giftCodes', () => ({ used: [] as string[] }))

/** Changes what all see of the player, unless something speaks against it; either way he learns how it stands. */
export function change(player: Player, refusal: string, wanted: Partial<Profile>) {
  if (refusal) refuse(player, refusal)
  else Object.assign(player.role.profile, wanted)
  player.send(MasterMsg.PROFILE_INFO_REC, { data: player.role.profile })
}

/** What a player says of himself and what he wants to hear, and the cards of all others. */
export const profile: Feature = {
  shows: { [PersonalMsg.CONFIG_REC]: ({ role }) => ({ config: soundsOf(role) }) },
  answers: {
    [PersonalMsg.RENAME_REQ](player, { name }) {
      const { role } = player,
        refusal = refusalOf(name, player, role.profile.name)
      // the popup that asks for the name closes with any news of the profile
      if (refusal) refuse(player, refusal)
      else if (!role.profile.modifyNameTime || pay(player, NEW_NAME)) change(player, '', { name, modifyNameTime: now() })
    },
    [PersonalMsg.CHANGE_AREA_REQ](player, { province, city }) {
      const isThere = tables.CITY.some(row => row.code === city && row.province === province)
      change(player, isThere ? '' : '地区不存在', { province, city })
      player.changed('moved')
    },
    [PersonalMsg.CONFIG_REQ](player, { music, soundEffects, voice }) {
      Object.assign(soundsOf(player.role), { music: !!music, soundEffects: !!soundEffects, voice: !!voice })
      player.tell(PersonalMsg.CONFIG_REC)
    },

    [MasterMsg.DETAIL_REQ](player, { _idHex }) {
      const who = find(player, _idHex)
      if (who) player.send(MasterMsg.DETAIL_REC, { detail: detailOf(who) })
    },
    [MasterMsg.SNAPSHOT_REQ](player, { _idHex }) {
      const who = find(player, _idHex)
      if (who) player.send(MasterMsg.SNAPSHOT_REC, { snapshot: summaryOf(who) })
    },

    [GiftCodeMsg.SUBMIT_CODE_REQ](player, { code }) {
      const { used } = codesOf(player.role)
      if (!Object.hasOwn(codes, code) || used.includes(code)) return void refuse(player, '兑换码无效或已使用')
      used.push(code)
      reward(player, codes[code])
    },
  },
}
