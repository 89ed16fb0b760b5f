import { html, panel } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/** As high as its text; see the manager. */
export const NoticeUI = popup('公告', { width: 680, height: 882 }, [
  words('尊敬的上仙:', { x: 40, y: 84, fontSize: 28, color: ink.dark }),
  panel({ var: 'panelNotice', x: 30, y: 134, width: 620, height: 620, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlNotice', x: 10, width: 600, fontSize: 26, leading: 10 }),
  ]),
  goldButton('确定', { var: 'btnSure', x: 340, bottom: 46 }),
  closeButton(),
])
