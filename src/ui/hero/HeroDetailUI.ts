/*
 * Puts together the page of one hero: tabs hanging at the right edge, and beside them a stage with
 * five pages that are each built in a file of their own.
 */
import { box, image, label, tab } from '../../engine'
import { hanging, page, sheet } from '../pieces'
import { fetterPage } from './fetterPage'
import { levelPage } from './levelPage'
import { stage } from './pieces'
import { soulPage } from './soulPage'
import { starPage } from './starPage'
import { talentPage } from './talentPage'

/**
 * Order matters: the cord comes first and stays behind the tabs. boxTween fills the whole page
 * above them, and without `mouseThrough` its empty parts would catch the presses meant for the
 * tabs. The last tab passes '' where the others name a dot.
 */
export const HeroDetailUI = page([
  // the cord on which the tabs hang
  label({ var: 'imgLine', x: 698, y: 250, width: 5, height: 71, bgColor: '#b97a26' }),
  tab({ var: 'tabType', x: 666, y: 200, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/herocut/btn1.png', 'imgDot0', 'tabBtn0'),
    hanging(1, 'img/herocut/btn3.png', 'imgDot1', 'tabBtn1'),
    hanging(2, 'img/herocut/btn2.png', 'imgDot2', 'tabBtn2'),
    hanging(3, 'img/bag/mingge.png', 'imgDot3', 'tabBtn3'),
    hanging(4, 'img/herocut/btn8.png', '', 'tabBtn4'),
  ]),
  sheet,
  box({ var: 'boxTween', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
    stage([image({ var: 'img0Job', x: 130, y: 210 })]),
    levelPage,
    starPage,
    talentPage,
    soulPage,
    fetterPage,
  ]),
])
