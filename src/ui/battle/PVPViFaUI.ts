/*
 * Lays out a low result panel for a fight between players, with three buttons for sharing and
 * replay and one for statistics. Boxes for winning and losing effects share one place above it.
 */
import { box, image, view } from '../../engine'
import { blueButton, closeHint, pictureButton } from '../pieces'

/** Above the panel, into which the animations reach. */
const effects = <const V extends string>(field: V) => box({ var: field, y: -100, width: 750, height: 100, mouseEnabled: false })

/**
 * `boxWin4` comes before the panel picture and so is painted behind it; the others come after.
 */
export const PVPViFaUI = view({ width: 750, height: 270, centerX: 0, centerY: 0 }, [
  effects('boxWin4'),
  image({ skin: 'common/bg_ViFa1.png', width: 750, height: 270 }),
  effects('boxWin2'),
  effects('boxWin3'),
  effects('boxWin1'),
  effects('boxFail'),
  pictureButton('img/baseUI/Hurt.png', { var: 'btnHurt', x: 690, y: 96 }),
  blueButton('世界分享', { var: 'btnChatShare', x: 150, y: 182 }),
  blueButton('仙盟分享', { var: 'btnGuildShare', x: 375, y: 182 }),
  blueButton('回放', { var: 'btnVideo', x: 600, y: 182 }),
  closeHint,
])
