/*
 * Builds the VIP header that the pay view and the VIP view both place at their top. As it is one
 * shared layout, renaming a `var` in it changes the fields of both views. `boxUnMax` and `labMax`
 * take up the same space, so just one of them should be visible at a time.
 */
import { box, image, label, type Props } from '../../engine'
import { ink, words } from '../pieces'

/**
 * Height is left to the caller, since the current level is 60 high and the other numbers 40.
 */
const bitmap = (font: string): Props & { runtime: 'uiScript/BMLabel' } => ({ font, valign: 'middle', runtime: 'uiScript/BMLabel' })

/** The player's VIP level, and how far it is to the next one. `showVip` fills it. */
export const vipHeader = box({ x: 20, width: 710, height: 158 }, [
  image({ skin: 'img/baseUI/paper.png', width: 710, height: 158 }),
  label({ ...bitmap('vip_num'), var: 'labCurLevel', x: 26, y: 44, height: 60 }),
  box({ var: 'boxUnMax', x: 190, width: 520, height: 158 }, [
    words('再充值', { y: 28, height: 40, valign: 'middle', fontSize: 26 }),
    label({ ...bitmap('rc_num'), var: 'labMore', x: 82, y: 28, height: 40 }),
    words('可升至', { x: 196, y: 28, height: 40, valign: 'middle', fontSize: 26 }),
    label({ ...bitmap('VIP1_num'), var: 'labNextLevel', x: 280, y: 28, height: 40 }),
    image({ skin: 'img/baseUI/Progress4bg.png', y: 88, width: 376 }),
    image({ var: 'imgProg', skin: 'img/baseUI/Progress4.png', x: 5, y: 93, width: 366, runtime: 'uiScript/ProgBar' }),
    words('', { var: 'labProg', y: 114, width: 376, align: 'center', fontSize: 22, color: ink.dark }),
    image({ var: 'imgLevelRwd', x: 396, y: 24, width: 104, height: 104 }),
  ]),
  words('VIP等级已达满级', { var: 'labMax', x: 200, height: 154, valign: 'middle', fontSize: 32, color: ink.accent }),
])
