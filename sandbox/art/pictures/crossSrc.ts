/** What servers play together: the posters of its modes, the gates of the servers, and the names of what is played. */
import { portal } from '../buildings'
import { azure } from '../palette'
import { at } from '../svg'
import { say } from '../ui'
import { entry, type Picture, type Pictures, posters } from './picture'

/** The name of a mode, on its button. */
const mode = (words: string, size = 38): Picture => ({
  size: [176, 52],
  draw: () => say(88, 39, words, { size, title: true, align: 'middle', colour: '#6b3a20' }),
})

export const crossSrc: Pictures = {
  ...posters(
    708,
    380,
    {
      'mode1.png': { mood: 'night', title: '跨服天梯', hero: '玄烛', high: true },
      'mode2.png': { mood: 'jade', title: '洞天福地', hero: '鹿鸣', high: true },
    },
    true,
  ),
  'group.png': entry('magic-portal', '分组', azure.deep),
  'gate.png': { size: [240, 210], draw: () => at(120, 186, portal(), 0.92) },
  'ladder.png': mode('天梯争霸'),
  'guildWar.png': mode('仙盟战'),
  'arena.png': mode('跨服竞技场', 33),
}
