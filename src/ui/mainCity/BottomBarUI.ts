/*
 * Lays out the bar at the foot of the screen: six tabs in two groups of three, with the larger
 * adventure button between them. The view is taller than its tabs and lets touches through, while
 * the ground picture catches those on the bar itself. `boxSelect` is as wide as one tab and starts
 * hidden, ready to be moved behind the chosen one.
 */
import { box, image, label, script, tab, view } from '../../engine'
import { redDot } from '../pieces'

/** The upper edge of the tabs, and the space that each has. */
const TOP = 369,
  PITCH = 100

/** The third tab and the fourth leave a gap for the adventure. */
const item = <const B extends string, const D extends string>(index: number, btn: B, picture: string, dot: D) =>
  image(
    {
      var: btn,
      name: `item${index}`,
      skin: `img/baseUI/${picture}.png`,
      x: (index < 3 ? 8 : 142) + index * PITCH,
      stateNum: 1,
      runtime: 'uiScript/ImgButton',
    },
    [redDot(dot, { right: 14, top: 4 })],
  )

/**
 * The tabs start at 8, 108 and 208, then at 442, 542 and 642. That leaves 308 to 442 free, and the
 * adventure button, from 292 to 458, overlaps its neighbours' space by 16 on either side.
 */
export const BottomBarUI = view({ width: 750, height: 489, bottom: 0, centerX: 0, mouseThrough: true }, [
  image({ skin: 'img/baseUI/bg20.png', left: -60, right: -60, bottom: 0, mouseEnabled: true }),
  box({ var: 'boxSelect', y: TOP, width: PITCH, height: 120, visible: false }, [
    label({ width: PITCH, height: 120, bgColor: '#ffd27a', alpha: 0.28 }),
    label({ width: 2, height: 120, bgColor: '#eebf5b' }),
    label({ x: PITCH - 2, width: 2, height: 120, bgColor: '#eebf5b' }),
  ]),
  tab({ var: 'tabEnter', y: TOP, width: 750, height: 120, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    item(0, 'btnMainCity', 'Main', 'dotCity'),
    item(1, 'btnHero', 'hero', 'dotHero'),
    item(2, 'btnBag', 'bag', 'dotBag'),
    item(3, 'btnExper', 'Experience', 'dotExper'),
    item(4, 'btnGuild', 'Guild', 'dotGuild'),
    item(5, 'btnArtifact', 'Artifact', 'dotArtifact'),
  ]),
  box({ var: 'btnAdventure', x: 292, y: 331, width: 166, height: 154, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/fight.png', y: -16 }),
    image({ skin: 'img/baseUI/fightname.png', x: 21, y: 87 }),
    redDot('dotAdventure', { right: 14, top: -4 }),
    script('uiScript/ScaleClick'),
  ]),
])
