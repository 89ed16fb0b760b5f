/** What the rules of a mode say. */
import { box, html, image, panel } from '../../engine'
import { closeButton } from './buttons'
import type { Below } from './rows'
import { popup } from './screens'
import { ink, words } from './text'

const WIDTH = 620

/** Rules in sections, one below the other. A `RulesMan` fills them. @param names of the panel, and of sections and texts before their numbers */
export const rules = <
  const C extends readonly string[],
  const P extends string = 'uiPanel',
  const S extends string = 'box',
  const T extends string = 'tip',
>(
  captions: C,
  [scroller, section, text] = ['uiPanel', 'box', 'tip'] as unknown as readonly [P, S, T],
) =>
  popup('规则说明', { width: 680, height: 714 }, [
    panel(
      { var: scroller, x: 30, y: 84, width: WIDTH, height: 580, vScrollBarSkin: ' ', elasticEnabled: true },
      captions.map((caption, i) =>
        box({ var: `${section}${i}` as `${S}${Below<C['length']>}`, width: WIDTH }, [
          image({ skin: 'img/baseUI/di_title1.png', width: WIDTH }),
          words(caption, { width: WIDTH, height: 38, align: 'center', valign: 'middle', fontSize: 26, color: ink.accent }),
          html({ var: `${text}${i}` as `${T}${Below<C['length']>}`, x: 14, y: 51, width: WIDTH - 28, fontSize: 24, leading: 10 }),
        ]),
      ),
    ),
    closeButton(),
  ])
