/*
 * Lays out a skin's tip: model, special attributes, description and a button to use it.
 */
import { box, html, image, list } from '../../engine'
import { handles, tip, words } from '../pieces'

/**
 * Two attribute cells of 250 with a gap of 20 take 520 of the 546. The box of 86 has room for one
 * row, which ends at 82; a second row would need a taller box.
 */
export const LihuitipsUI = tip([
  box({ var: 'boxModel', x: 24, width: 546, height: 430 }, [
    image({ skin: 'common/hs_bg3.png', y: 148, width: 546, height: 282 }),
    box({ var: 'model', x: 128, y: 130, width: 290, height: 290 }),
  ]),
  box({ var: 'boxAttr', x: 24, width: 546, height: 86 }, [
    words('特殊属性', { fontSize: 26, color: '#8e8475' }),
    list(
      { var: 'attrList', y: 40, repeatX: 2, spaceX: 20 },
      box({ width: 250, height: 42, runtime: 'play/hero/HeroAttrCell' }, [
        image({ name: 'imgType', y: 2 }),
        words('', { name: 'labType', x: 46, y: 6, fontSize: 26, color: '#ded5c3' }),
        words('', { name: 'labValue', x: 130, y: 6, fontSize: 26, color: '#ded5c3' }),
      ]),
    ),
  ]),
  html({ var: 'desLab', x: 24, width: 546, fontSize: 26, leading: 5 }),
  handles('boxHandle', { btnUse: '使用' }, 'btnUse'),
])
