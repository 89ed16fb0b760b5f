import { box, list } from '../../engine'
import { goldButton, ink, picker, pickerRow, words } from '../pieces'

const attributes = (name: string, x: number, y: number) =>
  list(
    { name, x, y, repeatX: 2 },
    box({ width: 170, height: 30, runtime: 'play/common/AttrCell' }, [
      words('', { name: 'labType', fontSize: 20 }),
      words('', { name: 'labValue', x: 92, fontSize: 20, color: ink.dark }),
    ]),
  )

const soul = <const V extends string = ''>(props: { var?: V; x?: number; y?: number }, caption: string) =>
  pickerRow({ ...props, runtime: 'play/mingGe/HeroMGOnCell' }, [
    words('', { name: 'labName', x: 154, y: 12, fontSize: 26, color: ink.dark }),
    words('', { name: 'labType', x: 154, y: 56, fontSize: 20, color: ink.accent }),
    attributes('baseAttr', 204, 56),
    words('', { name: 'labSkill', x: 204, y: 56, fontSize: 20, underline: true }),
    words('随机', { name: 'labRandom', x: 154, y: 102, fontSize: 20, color: ink.accent }),
    attributes('randomAttr', 204, 102),
    goldButton(caption, { name: 'btnHandle', x: 546, y: 42, width: 140, height: 64, labelSize: 28 }),
  ])

export const HeroDestinyOnUI = picker('兽魂穿戴', 'listMG', soul({}, '穿戴'), [soul({ var: 'boxCur', x: 35, y: 90 }, '卸下')])
