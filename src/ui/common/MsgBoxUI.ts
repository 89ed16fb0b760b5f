/*
 * Lays out a message box with an HTML text above a cancel and a confirm button. The popup gets an
 * empty title because scrollTitle adds one under the name labTitle.
 */
import { box, html } from '../../engine'
import { blueButton, goldButton, popup, scrollTitle } from '../pieces'

export const MsgBoxUI = popup('', { width: 620, height: 424 }, [
  scrollTitle('提示', 'labTitle'),
  box({ var: 'boxHtml', x: 60, y: 56, width: 500, height: 232 }, [html({ var: 'htmlDesc', width: 500, fontSize: 26 })]),
  blueButton('取消', { var: 'btnCancel', x: 178, y: 342 }),
  goldButton('确定', { var: 'btnSure', x: 442, y: 342 }),
])
