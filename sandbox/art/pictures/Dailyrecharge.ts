/** The daily first recharge. */
import { gold, lacquer } from '../palette'
import { rays, view } from '../scene'
import { at, edge, rect } from '../svg'
import { brush, closeButton, field, mountedFace } from '../ui'
import { art, crop, type Pictures, stand } from './picture'

export const Dailyrecharge: Pictures = {
  'close.png': { size: [64, 68], draw: () => at(32, 32, closeButton(30)) },
  'di_bg.png': {
    size: [678, 1050],
    // The ingot, chest and coin stand outside the crop, so its edge does not cut them. The gold
    // frame comes after them and repeats the crop's place and size (24, 140, 630 by 440): change
    // one and the other must follow.
    draw: () =>
      mountedFace(4, 120, 670, 920) +
      at(
        24,
        140,
        crop(
          630,
          440,
          view(630, 440, 'autumn', { seed: 16, horizon: 0.82, tall: 1.3 }) +
            at(420, 220, rays(260)) +
            stand('狐十七', 452, 470, 1.08, true),
          8,
        ),
      ) +
      at(200, 330, art('ingot'), 2.1) +
      at(130, 440, art('chest'), 1.3) +
      at(262, 452, art('coin'), 1.1) +
      rect(24, 140, 630, 440, 8, 'none', edge(gold.deep, 4)) +
      at(339, 84, brush('每日首充', 96, undefined, lacquer.dark)) +
      field(60, 610, 558, 150) +
      field(60, 780, 558, 70),
  },
}
