/*
 * Lays out the list from which a hero's rune is picked, by handing a row template to the shared
 * picker.
 */
import { box, list } from '../../engine'
import { blueButton, goldButton, ink, pick, picker, pickerRow, skillNames, words } from '../pieces'

/**
 * Two attribute cells of 160 stand side by side, from 154 to 474.
 */
const rune = pickerRow({ runtime: 'play/hero/rune/HeroRuneOnCell' }, [
  list(
    { name: 'listAttr', x: 154, y: 14, repeatX: 2 },
    box({ width: 160, height: 30, runtime: 'play/common/AttrCell' }, [
      words('', { name: 'labType', fontSize: 22 }),
      words('', { name: 'labValue', x: 76, fontSize: 22, color: ink.dark }),
    ]),
  ),
  skillNames({ name: 'listSkill', x: 154, y: 110 }, 'colorName'),
  goldButton('选择', { ...pick, name: 'btnSelect' }),
])

/**
 * The row is repeated in `listRune`; the note and button stand beneath.
 */
export const HeroRuneOnUI = picker(
  '选择列表',
  'listRune',
  rune,
  [
    words('穿戴玺印后英雄可获得玺印携带的被动技能', { y: 700, width: 700, align: 'center', fontSize: 22 }),
    blueButton('获取更多', { var: 'btnGetMore', x: 350, y: 772 }),
  ],
  130,
)
