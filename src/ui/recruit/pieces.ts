import { box, image, type Props } from '../../engine'
import { namePlate } from '../hero/pieces'
import { blueButton, goldButton, ink, outlined, pictureButton, words } from '../pieces'

const line = { height: 40, valign: 'middle', fontSize: 24, color: ink.light } as const

/** What a button costs, on a strip in its middle that can be read on any ground. */
export const price = <const V extends string>(name: V, place: Props, caption = '消耗:') =>
  box({ width: 250, height: 44, ...place, var: name, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/bg_time1.png', x: -8, width: 266, height: 44 }),
    box({ name: 'midBox', centerX: 0, height: 44 }, [
      words(caption, line),
      box({ name: 'moneyType', width: 52, height: 40, y: 2 }),
      words('', { ...line, name: 'hasValue' }),
      words('', { ...line, name: 'moneyValue' }),
    ]),
  ])

/** A prize with its chance. */
export const prize = box({ width: 150, height: 165, runtime: 'play/recruit/RecruitHeroCell' }, [
  box({ name: 'heroGrid', x: 15, y: 4, width: 120, height: 120 }),
  words('', { name: 'gaiLvLab', y: 130, width: 150, align: 'center', color: ink.dark }),
])

/** A hero on a pedestal, with name, camp, level and stars. */
const pedestal = <const N extends 0 | 1>(i: N, x: number, y: number) =>
  box({ var: `changeHero${i}`, x, y, width: 330, height: 560 }, [
    image({ skin: 'img/Temple/dizuo.png', x: 15, y: 430 }),
    box({ var: `heroModel${i}`, x: 20, y: 62, width: 290, height: 417, mouseEnabled: true }),
    namePlate(`nameLab${i}`, `campImg${i}`, { var: `heroNameBox${i}`, x: 4 }),
    words('', { ...outlined, var: `levelLab${i}`, y: 548, width: 330, align: 'center', fontSize: 26 }),
    box({ var: `starList${i}`, x: 45, y: 508, width: 240, height: 34 }),
    box({ var: `changeEffect${i}`, x: 165, y: 479, mouseEnabled: false }),
  ])

/** A hero, whom he would become, and what is to be decided: 750 x 760 from y on. A `HeroChange` drives it. */
export const heroChange = (y: number) =>
  [
    pedestal(0, 16, y),
    pictureButton('img/Temple/jia.png', { var: 'btnAddHero', x: 181, y: y + 300 }),
    image({ skin: 'img/baseUI/arrow_3.png', x: 345, y: y + 290 }),
    pedestal(1, 404, y),
    image({ var: 'changeNullAni1', skin: 'img/Temple/Q_mark.png', x: 469, y: y + 160 }),
    price('changeBtnMoney', { x: 250, y: y + 622 }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnChangePropBuy', x: 530, y: y + 644 }),
    goldButton('置换', { var: 'btnChange', x: 375, y: y + 712, width: 230 }),
    blueButton('取消', { var: 'btnChangeCancel', x: 250, y: y + 712 }),
    goldButton('确定', { var: 'btnChangeSave', x: 500, y: y + 712 }),
  ] as const
