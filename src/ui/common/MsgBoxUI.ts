import { box, html } from '../../engine'
import { blueButton, goldButton, popup } from '../frames'

export const MsgBoxUI = popup('提示', { width: 620, height: 420 }, [
  box({ var: 'boxHtml', x: 60, y: 86, width: 500, height: 204 }, [html({ var: 'htmlDesc', width: 500, fontSize: 26 })]),
  blueButton('取消', { var: 'btnCancel', x: 178, y: 342 }),
  goldButton('确定', { var: 'btnSure', x: 442, y: 342 }),
])
