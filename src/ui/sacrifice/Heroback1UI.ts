/*
 * Lays out the confirmation for turning a hero back, with a list of what is returned.
 */
import { html, image } from '../../engine'
import { blueButton, closeButton, popup, redButton } from '../pieces'
import { returnsList } from './returnsList'

/**
 * The list lies 10 inside its field on each side.
 */
export const Heroback1UI = popup('英雄回退', { width: 680, height: 680 }, [
  html({ var: 'htmlDesc', x: 46, y: 78, width: 590, fontSize: 24, leading: 8 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 196, width: 620, height: 330 }),
  returnsList('listItem', { x: 40, y: 206, width: 600, height: 310 }),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 594 }),
  redButton('回退', { var: 'btnSure', x: 468, y: 594 }),
  closeButton(),
])
