/*
 * Lists past arena fights, each with its change in points and a replay button.
 */
import { image } from '../../engine'
import { duelRow, duels, ink, replayButton, words } from '../pieces'

/**
 * Both arrows stand on the same spot, between the points icon and the number, so a row must show
 * no more than one.
 */
const arrow = (name: string, picture: string) => image({ name, skin: `img/Arena/${picture}.png`, x: 464, y: 62, width: 28, height: 33 })

export const ArenaRecordUI = duels(
  '挑战记录',
  duelRow(
    'play/arena/ArenaRecordCell',
    [
      image({ skin: 'icon/wealth10008.png', x: 424, y: 60, width: 36, height: 36 }),
      arrow('upImg', 'aow'),
      arrow('downImg', 'aow_1'),
      words('', { name: 'points', x: 498, y: 60, height: 36, valign: 'middle', fontSize: 26, color: ink.dark }),
      replayButton(),
    ],
    'left',
  ),
  '还没有挑战记录',
)
