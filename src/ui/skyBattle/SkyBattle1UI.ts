import { box, image } from '../../engine'
import { closeButton, hallOfBest, popup, words } from '../pieces'

/** The hall is this much smaller than the championship's, and begins so far above its window. */
const SCALE = 0.92,
  ABOVE = -206

export const SkyBattle1UI = popup('凌烟阁', { width: 714, height: 800 }, [
  box({ x: 12, y: 66, width: 690, height: 640, clip: true }, [
    image({ skin: 'common/bg_champ.jpg', x: -30, y: -330 }),
    hallOfBest('topShowBox', 'guilds', { y: ABOVE, scaleX: SCALE, scaleY: SCALE }),
  ]),
  words('每日点赞可获得天梯积分奖励', { y: 714, width: 714, align: 'center' }),
  closeButton(),
])
