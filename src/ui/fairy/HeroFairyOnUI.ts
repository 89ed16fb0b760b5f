/*
 * Lays out the list from which a hero's fairy is chosen. The title is a child with the var
 * labTitleName, so its text can be set at run time.
 */
import { html } from '../../engine'
import { attributeLines, goldButton, ink, pick, pickDot, picker, pickerRow, scrollTitle, skillNames, words } from '../pieces'

/**
 * `name` comes after `...pick`, so btnSelect holds whatever the spread brings. labHero ends at 154
 * + 170 = 324, just short of the skills at 326.
 */
const fairy = pickerRow({ runtime: 'play/hero/fairy/HeroFairyOnCell' }, [
  words('', { name: 'labName', x: 154, y: 12, fontSize: 26, color: ink.dark }),
  words('', { name: 'labCP', x: 360, y: 16, fontSize: 22, color: ink.accent }),
  html({ name: 'labHero', x: 154, y: 44, width: 170, fontSize: 20 }),
  skillNames({ name: 'listSkill', x: 326, y: 44 }, 'labNameLv'),
  attributeLines({ name: 'listAttr', x: 146, y: 69, width: 230 }),
  goldButton('选择', { ...pick, name: 'btnSelect' }),
  pickDot,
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
