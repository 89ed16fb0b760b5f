import { box, html, image, view } from '../../engine'
import { ink } from '../pieces'

/** A panel for one text. */
export const TipsUI = view({ width: 643, height: 350 }, [
  image({ var: 'tipBack', skin: 'img/baseUI/paper_5.png', width: 643, height: 350 }),
  box({ var: 'tipBox', x: 30, y: 30 }, [
    html({ var: 'tipTips', width: 600, height: 300, fontSize: 26, color: ink.body, innerHTML: 'htmlText' }),
  ]),
])
