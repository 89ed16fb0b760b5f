/*
 * Previews the possible prizes in a scrolling grid of four columns.
 */
import { image, list } from '../../engine'
import { closeButton, popup } from '../pieces'
import { prize } from './pieces'

/**
 * The list lies 8 inside the paper's left and right edges.
 */
export const RecruitRewardUI = popup('奖励预览', { width: 690, height: 832 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 72, width: 622, height: 704 }),
  list({ var: 'heroList', x: 42, y: 82, width: 606, height: 684, repeatX: 4, spaceX: 2, spaceY: 15, vScrollBarSkin: ' ' }, prize),
  closeButton(),
])
