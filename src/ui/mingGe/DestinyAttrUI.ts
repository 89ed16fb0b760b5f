/*
 * Builds a popup that sums up the souls in three sections: plain attributes, attributes from
 * suits, and skills. The same two-column attribute list serves the first section and, nested, each
 * suit.
 */
import { box, image, list } from '../../engine'
import { closeButton, ink, popup, section, skillLines, words } from '../pieces'

const part = { x: 36, width: 618 }
/**
 * Takes a var for the list that stands once in the popup, but a name inside a suit cell, which is
 * repeated and so can't own a field of the view.
 */
const attributes = <const V extends string = ''>(props: { var?: V; name?: string; y: number }) =>
  list(
    { ...props, x: 10, repeatX: 2 },
    box({ width: 300, height: 42, runtime: 'play/hero/HeroAttrCell' }, [
      image({ name: 'imgType', x: 4, y: 3, width: 34, height: 34 }),
      words('', { name: 'labType', x: 48, height: 40, valign: 'middle' }),
      words('', { name: 'labValue', x: 170, height: 40, valign: 'middle', color: ink.dark }),
    ]),
  )

/**
 * Just boxAttr has a y; where the next two sections go depends on how long the lists above them
 * turn out.
 */
export const DestinyAttrUI = popup('兽魂总览', { width: 690, height: 900 }, [
  section('兽魂属性', { ...part, var: 'boxAttr', y: 76 }, [attributes({ var: 'listAttr', y: 46 })]),
  section('套装属性', { ...part, var: 'boxSuit' }, [
    list(
      { var: 'listSuit', y: 46, repeatX: 1, spaceY: 4 },
      box({ width: 618, height: 118, runtime: 'play/mingGe/MGSuitCell' }, [
        image({ name: 'imgDesc', skin: 'img/baseUI/di_num.png', x: 8, width: 200, height: 36 }),
        words('', { name: 'labDesc', x: 26, height: 34, valign: 'middle', fontSize: 22 }),
        attributes({ name: 'listAttr', y: 36 }),
      ]),
    ),
  ]),
  section('兽魂技能', { ...part, var: 'boxSkill' }, [skillLines({ var: 'listSkill', y: 46, width: part.width })]),
  closeButton(),
])
