import { html, image } from '../../engine'
import { attributeLines, goldButton, ink, picker, pickerRow, scrollTitle, skillNames, words } from '../pieces'

const fairy = pickerRow({ runtime: 'play/hero/fairy/HeroFairyOnCell' }, [
  words('', { name: 'labName', x: 154, y: 12, fontSize: 26, color: ink.dark }),
  words('', { name: 'labCP', x: 360, y: 16, fontSize: 22, color: ink.accent }),
  html({ name: 'labHero', x: 154, y: 46, width: 190, fontSize: 20 }),
  skillNames({ name: 'listSkill', x: 360, y: 42 }, 'labNameLv'),
  attributeLines({ name: 'listAttr', x: 146, y: 64, width: 230 }),
  goldButton('选择', { name: 'btnSelect', x: 536, y: 106, width: 150, height: 66, labelSize: 28 }),
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 596, y: 66 }),
])

export const HeroFairyOnUI = picker(
  '',
  'listCell',
  fairy,
  [
    scrollTitle('', 'labTitleName'),
    words('英雄穿戴专属仙器可激活仙器技能', { var: 'labHeroTip', y: 790, width: 700, align: 'center', fontSize: 22 }),
  ],
  40,
)
