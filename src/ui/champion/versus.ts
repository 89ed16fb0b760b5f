import { box, image, label } from '../../engine'
import { ink, pictureButton, words } from '../pieces'

/** A place of a line-up, and from one to the next. */
const PLACE = 82,
  PITCH = 88

/** A place by its number; the front stands towards the other side. */
const place = (pos: number, side: 0 | 1) => {
  const column = Math.floor((pos - 1) / 3)
  return box(
    {
      name: `imgPos${pos}`,
      x: (side ? column : 2 - column) * PITCH,
      y: ((pos - 1) % 3) * PITCH,
      width: PLACE,
      height: PLACE,
      runtime: 'play/hero/HeroObserveCell',
    },
    [
      image({ skin: 'img/champion/head.png', width: PLACE, height: PLACE }),
      box({ name: 'boxCtn', x: 3, y: 3, width: PLACE - 6, height: PLACE - 6 }),
    ],
  )
}

/** A player with his line-up: the left one above, the right one below. */
const team = (side: 0 | 1) => {
  const who = { x: side ? 550 : 40, width: 160, align: 'center' } as const
  return box(
    { name: `postionBox${side}`, y: side ? 412 : 36, width: 750, height: 290, runtime: 'play/champion/championships/ChampionTeam' },
    [
      box({ name: 'playerHead', x: who.x + 28, y: 6, width: 104, height: 104 }),
      words('', { ...who, name: 'playerName', y: 122, fontSize: 26, color: ink.dark }),
      words('', { ...who, name: 'playerLv', y: 158, fontSize: 22 }),
      image({ skin: 'img/baseUI/cp_1.png', x: who.x + 10, y: 192, width: 36, height: 36 }),
      label({
        name: 'labCP',
        x: who.x + 52,
        y: 192,
        width: 120,
        height: 36,
        valign: 'middle',
        fontSize: 26,
        font: 'cp_num',
        runtime: 'uiScript/BMLabel',
      }),
      box(
        { x: side ? 276 : 216, width: 3 * PITCH, height: 3 * PITCH },
        [1, 2, 3, 4, 5, 6, 7, 8, 9].map(pos => place(pos, side)),
      ),
      image({ name: 'imgForm', x: side ? 80 : 570, y: side ? 130 : 20, width: 100, height: 100 }),
    ],
  )
}

/** A match as two line-ups face to face, 750 x 735. */
export const versusPanel = box({ var: 'boxVS', width: 750, height: 735, runtime: 'play/champion/championships/ChampionVS' }, [
  team(0),
  team(1),
  image({ name: 'VSImg', skin: 'img/champion/VS.png', x: 375, y: 362, anchorX: 0.5, anchorY: 0.5 }),
  pictureButton('img/champion/see.png', { name: 'btnWatch', x: 620, y: 362 }),
  image({ name: 'winImg0', skin: 'img/champion/vi.png', x: 576, y: 170 }),
  image({ name: 'winImg1', skin: 'img/champion/vi.png', x: 86, y: 424 }),
])
