import { box, image, type Props } from '../../engine'
import { ink, words } from '../pieces'

const line = { height: 40, valign: 'middle', fontSize: 24, color: ink.light } as const

/** What a button costs, on a strip in its middle that can be read on any ground. */
export const price = <const V extends string>(name: V, place: Props, caption = '消耗:') =>
  box({ width: 250, height: 44, ...place, var: name, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 250, height: 44 }),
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
