/** What servers play together: the posters of its modes, the gates of the servers, and the names of what is played. */
import { portal } from '../buildings'
import { azure } from '../palette'
import { at } from '../svg'
import { entry, type Pictures, posters, title } from './picture'

export const crossSrc: Pictures = {
  ...posters(708, 380, {
    'mode1.png': { mood: 'night', title: '跨服天梯', hero: '玄烛', high: true },
    'mode2.png': { mood: 'jade', title: '洞天福地', hero: '鹿鸣', high: true },
  }),
  'group.png': entry('magic-portal', '分组', azure.deep),
  'gate.png': { size: [240, 210], draw: () => at(120, 186, portal(), 0.92) },
  'ladder.png': title('天梯争霸', 40),
  'guildWar.png': title('仙盟战', 40),
  'arena.png': title('跨服竞技场', 34),
}
