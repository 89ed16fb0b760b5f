import { html, image, panel } from '../../engine'
import { closeButton, ink, popup, words } from '../pieces'

const heading = <const V extends string>(name: V, caption: string) =>
  image({ var: name, skin: 'img/baseUI/di_title1.png', width: 620 }, [
    words(caption, { width: 620, height: 38, align: 'center', valign: 'middle', fontSize: 26, color: ink.accent }),
  ])
const section = <const V extends string>(name: V) => html({ var: name, x: 14, width: 592, fontSize: 24, leading: 10 })

export const TotemFBRuleUI = popup('规则说明', { width: 690, height: 724 }, [
  panel({ var: 'panelCtn', x: 35, y: 86, width: 620, height: 588, vScrollBarSkin: ' ' }, [
    heading('title0', '图腾圣殿'),
    section('html0'),
    heading('title1', '挑战次数'),
    section('html1'),
    heading('title2', '排行榜'),
    section('html2'),
  ]),
  closeButton(),
])
