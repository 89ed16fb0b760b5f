/*
 * Lays out the confirmation for sacrificing fragments, with a list of what they yield.
 */
import { html, image } from '../../engine'
import { blueButton, closeButton, popup, redButton } from '../pieces'
import { returnsList } from './returnsList'

/**
 * The buttons stand 128 to either side of the popup's middle, 340.
 */
export const SacrificeFragUI = popup('碎片献祭', { width: 680, height: 480 }, [
  html({ var: 'htmlDesc', x: 50, y: 90, width: 580, fontSize: 26, align: 'center', leading: 8 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 170, width: 620, height: 144 }),
  returnsList('listItem', { x: 40, y: 182, width: 600, height: 120 }),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 392 }),
  redButton('献祭', { var: 'btnSure', x: 468, y: 392 }),
  closeButton(),
])
