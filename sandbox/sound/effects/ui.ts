/** Sounds of the windows: wood and paper for the hand, zither and chimes for what is given. */
import { bell, chime, drum, flute, organ, skin, wood, zither } from '../kit/band'
import { gust, tune, type Effects } from '../kit/effect'
import { strike } from '../kit/struck'

/**
 * Describes the sounds of the interface in the same form as the skills: layers that render mixes,
 * cuts to length and brings to a loudness. Most tuned layers take their tonic from D or a multiple
 * of it, so they agree in key, while the bare strikes carry pitches of their own.
 */
const D = 293.66
/**
 * Loudness is measured over 0.4 s, with silence counted after the end. A click of 0.16 s is thus
 * averaged with silence and peaks higher than a longer, even sound of the same loud.
 */
export const ui: Effects = {
  se_icon_click: {
    seconds: 0.16,
    loud: -24,
    room: 0.2,
    layers: () => [
      [0, strike(wood, 1320, 0.8)],
      [0, tune(chime, '5', 4 * D, 60, 0.5), -16],
    ],
  },
  se_button_click: {
    seconds: 0.14,
    loud: -24,
    room: 0.2,
    layers: () => [
      [0, strike(wood, 740, 0.9)],
      [0, gust(0.06, 2600, 1500, 1, 0.004), -14],
    ],
  },
  se_gift: {
    seconds: 1.15,
    loud: -16,
    layers: () => [
      [0, tune(zither, "561'2' 5'", D * 2, 170, 0.8)],
      [0.3, tune(chime, "5'+1''", D * 2, 60, 0.7), -4],
    ],
  },
  se_hero_levelup: {
    seconds: 1.19,
    loud: -15,
    layers: () => [
      [0, tune(zither, "1235 61'2'3' 5'", D, 210, 0.9)],
      [0, strike(skin, 90, 0.7), -6],
      [0.52, tune(chime, "5'+1''+3''", D, 60, 0.8)],
      [0.1, gust(0.6, 900, 5000, 1, 0.45), -22],
    ],
  },
  se_ui_cbg_open: {
    seconds: 1.18,
    loud: -17,
    room: 0.9,
    layers: () => [
      [0, gust(0.42, 700, 2600, 0.8, 0.2), -10],
      [0, strike(wood, 520, 0.6), -6],
      [0.2, tune(bell, '6,', D, 60, 0.7), -3],
      [0.36, tune(chime, "3'5' 6'", D * 2, 200, 0.6), -5],
    ],
  },
  se_battlewin: {
    seconds: 3,
    loud: -14,
    room: 1.4,
    // At pace 150 a beat lasts 0.4 s, and four groups come before the zither's chord, so it falls
    // at 1.6 s, where organ and bell enter. These starts are written by hand: a new pace or
    // another group before the chord means setting them again.
    layers: () => [
      [0, tune(drum, 'D-d dd D-d dd D', 1, 150, 0.9), -3],
      [0, tune(zither, "5,-5, 13 5-5 61' 1+5+3' - -", D, 150, 0.9)],
      [0, tune(flute, "5,-5, 13 5-5 61' 3' - 0", D * 2, 150, 0.7), -8],
      [1.6, tune(organ, '1+5+3 - -', D, 130, 0.7), -9],
      [1.6, tune(bell, '1', D, 60, 0.8), -5],
      [1.64, tune(chime, "1'3' 5'1'' 3''", D * 2, 170, 0.6), -8],
    ],
  },
  se_battlelose: {
    seconds: 2.9,
    loud: -17,
    room: 1.6,
    // Here too the fifth group falls at 4 * 0.4 = 1.6 s, together with the second skin and the
    // bell.
    layers: () => [
      [0, tune(zither, '6 5 3 2 6, - -', D, 150, 0.65)],
      [0, strike(skin, 62, 0.7), -4],
      [1.6, strike(skin, 55, 0.8), -3],
      [1.58, tune(flute, '3 - 2 - 0', D, 170, 0.4), -10],
      [1.6, tune(bell, '6,,', D, 60, 0.6), -8],
    ],
  },
}
