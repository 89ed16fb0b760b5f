/*
 * Builds a popup with two logs, one above the other, each a scrolling panel with a note for when
 * it is empty.
 */
import { html, image, panel } from '../../engine'
import { closeButton, emptyNoteOf, ink, popup, words } from '../pieces'

/**
 * Everything hangs on y: for 92 the ground runs from 134 to 454, clear of the second caption at
 * 476. The note lies over the panel, so it should show just while the log is empty.
 */
const section = <const P extends string, const H extends string, const N extends string>(
  caption: string,
  field: P,
  log: H,
  none: N,
  y: number,
) => [
  words(caption, { x: 44, y, fontSize: 28, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: y + 42, width: 630, height: 320 }),
  panel({ var: field, x: 48, y: y + 56, width: 594, height: 292, vScrollBarSkin: ' ' }, [
    html({ var: log, width: 594, fontSize: 24, leading: 10, color: ink.body }),
  ]),
  emptyNoteOf(none, '还没有记录', { centerX: 0, y: y + 60 }),
]

export const DestinyRecordUI = popup('祈祷记录', { width: 690, height: 920 }, [
  ...section('个人记录', 'panLogP', 'htmlLogP', 'noneP', 92),
  ...section('全服记录', 'panLogS', 'htmlLogS', 'noneS', 476),
  closeButton(),
])
