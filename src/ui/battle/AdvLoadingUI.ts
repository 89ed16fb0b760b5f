/*
 * Builds a loading screen from fixed texts and a bar that has no field name.
 */
import { image, text } from '../../engine'
import { filling, line, loading, plate } from './loading'

export const AdvLoadingUI = loading(
  'img/zhandou/loading.jpg',
  text({ ...plate, text: '闯荡三界' }),
  text({ ...line, text: '离开时英雄们也在战斗，记得回来领取挂机收益。' }),
  image(filling),
  '资源加载中',
)
