/*
 * Turns the commands held by the player into a grouped menu and runs the one whose id comes back.
 * Both answers read player.commands, so the menu and the lookup agree on ids.
 */
import { GMMsg } from '../../src/protocol'
import type { Feature } from './Player'
import { refuse } from './system'
import { unique } from './unique'

/** The testers' menu, to which the features bring their commands. */
export const gm: Feature = {
  answers: {
    [GMMsg.MENU_REQ](player) {
      const all = player.commands,
        names = [...new Set(all.map(({ group }) => group))]
      player.send(GMMsg.MENU_REC, {
        groups: names.map(name => ({
          name,
          commands: all
            .filter(({ group }) => group === name)
            .map(({ id, command: { name, desc, params = [] } }) => ({ id, name, desc, params })),
        })),
      })
    },
    [GMMsg.EXECUTE_REQ](player, { id, params }) {
      const known = unique(player.commands.map(({ id, command }) => [id, command]))
      try {
        // An id without a command does nothing.
        known.get(id)?.run(player, params)
      } catch (error) {
        // A command that throws reaches the tester as text.
        refuse(player, String(error))
      }
    },
  },
}
