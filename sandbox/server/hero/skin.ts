import { PersonalMsg } from '../../../src/protocol'
import { hero as tables } from '../../templates/hero'
import { find, heroesOf, rowOf } from './hero'
import { adorn, owns } from '../personal/personal'
import type { Feature, Player } from '../Player'

const DAY = 24 * 3600_000
const skins = new Map(tables.SKIN.map(row => [row.id, row]))

/** Gives a skin by the name of the beast in it, for some days or for ever. */
function giveSkin(player: Player, name: string, days: number) {
  const skin = tables.SKIN.find(row => row.name.startsWith(name))
  if (!skin) throw new Error(`no skin begins with ${name}`)
  adorn(player, 'skins', skin.id, days * DAY)
}

/** Whose time is over comes off. */
function takeOffOld(player: Player) {
  for (const hero of heroesOf(player.role)) {
    if (!hero.skin || owns(player.role, 'skins', hero.skin)) continue
    hero.skin = 0
    player.send(PersonalMsg.CHANGE_SKIN_REC, { heroIdHex: hero._idHex, skin: 0 })
  }
}

/** Heroes wear the skins that their player owns. */
export const skin: Feature = {
  enter: takeOffOld,
  after: { beat: takeOffOld },

  answers: {
    [PersonalMsg.CHANGE_SKIN_REQ](player, { heroIdHex, skin }) {
      const hero = find(player, heroIdHex)
      if (!hero || (skin && (skins.get(skin)?.heroProtoId !== rowOf(hero).protoId || !owns(player.role, 'skins', skin)))) return
      hero.skin = skin
      player.send(PersonalMsg.CHANGE_SKIN_REC, { heroIdHex, skin })
      player.changed('heroes')
    },
  },

  commands: {
    英雄: {
      skin: {
        name: '皮肤',
        desc: '获得皮肤，0天为永久',
        params: ['皮肤名', '天数'],
        run: (player, [name, days]) => giveSkin(player, name, Number(days) || 0),
      },
    },
  },
}
