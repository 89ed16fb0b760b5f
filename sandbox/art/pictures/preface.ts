/** The tale before and after the first battle: columns of brush writing, read from right to left, with fine rules between. */
import { alpha, gold } from '../palette'
import { linear, rect } from '../svg'
import { column } from '../ui'
import { family, type Pictures } from './picture'

const begin = {
  1: '天地初开，云海生灵',
  2: '人仙妖神魔，五族同天',
  3: '一夜星坠，灵脉尽断',
  5: '群山失色，万灵离散',
  6: '唯执卷者，可续旧缘',
}
const finish = {
  1: '残卷重启，星火复燃',
  2: '有人执剑，踏雪而来',
  3: '有人提灯，守在山门',
  5: '有人醉卧，忽然睁眼',
  4: '诸君皆在，只等一人',
  6: '执卷之人，请留姓名',
}
const lines = (name: string, texts: Record<string, string>): Pictures =>
  family(
    Object.entries(texts),
    ([i]) => `${name}${i}.png`,
    ([, words]) => ({
      size: [64, 640],
      draw: () => column(32, 36, words, { size: 50, title: true, colour: '#fff6dc', outline: '#241a26', width: 7 }, 62),
    }),
  )
export const preface: Pictures = {
  ...lines('WordBegin', begin),
  ...lines('WordEnd', finish),
  'line.png': {
    size: [6, 640],
    slice: [60, 0, 60, 0],
    draw: () => rect(2, 0, 2, 640, 1, linear([alpha(gold.base, 0), gold.base, gold.base, alpha(gold.base, 0)])),
  },
}
