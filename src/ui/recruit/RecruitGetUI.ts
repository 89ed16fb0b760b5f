/*
 * Stages the result of a draw in layers over one background: face-down cards, then one hero shown
 * large, then a banner, and a list of what was drawn with buttons to draw again or finish. The
 * layers lie over each other in the same area, so they have to be shown in turn. All sit in
 * `shakeBox`, so moving that moves the whole scene. A card's back covers its `grid`, and both are
 * anchored at their middle, so changing `scaleX` narrows them in place, as if the card turned.
 */
import { box, image, list, script, view } from '../../engine'
import { blueButton, goldButton, ink, outlined, title, words } from '../pieces'
import { skills } from '../hero/pieces'

/** A card: its back, and below it who was drawn. */
const card = <const V extends string, const R extends string>(name: V, runtime: R, x: number, y: number) =>
  box({ var: name, x, y, width: 120, height: 120, runtime }, [
    box({ name: 'grid', width: 120, height: 120, x: 60, anchorX: 0.5 }),
    image({ name: 'back', skin: 'img/herorecruit/bg_Card.png', width: 120, height: 120, x: 60, anchorX: 0.5 }),
  ])
/**
 * Two rows of five: index 7 stands at x 43 + 2 * 136 = 315, y 140. The last column ends at 707,
 * which leaves the same 43 on the right. The calls are written out, as a loop over a plain number
 * would lose the exact field names from the type.
 */
const ten = <const N extends number>(i: N) =>
  card(`upHheroBox${i}`, 'play/recruit/RecruitGetUpHeroCell', 43 + (i % 5) * 136, i < 5 ? 0 : 140)

/** What has its place, in the middle of longer phones. */
const middle = { width: 750, height: 1334, centerY: 0 } as const

/**
 * `superBackBox` fills the full height and must come between the two `middle` boxes, to cover the
 * cards but not the hero. `boxModel` ends at its parent's origin and is centred on it, so the
 * scale of 1.3 grows the hero up from the feet at (375, 950). The name's box is barely wider than
 * one character, so wrapping sets it vertically. In `propCtn` the parts have both a `name`, for
 * the money cell, and a `var`, for the view.
 */
export const RecruitGetUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  box({ var: 'shakeBox', width: 750, top: 0, bottom: 0 }, [
    image({ skin: 'common/hero_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
    box(middle, [
      card('showOneBox', 'play/recruit/RecruitGetOneHeroCell', 315, 560),
      box({ var: 'upHerosBox', y: 500, width: 750, height: 260 }, [
        ten(0),
        ten(1),
        ten(2),
        ten(3),
        ten(4),
        ten(5),
        ten(6),
        ten(7),
        ten(8),
        ten(9),
      ]),
    ]),
    box({ var: 'superBackBox', width: 750, top: 0, bottom: 0 }, [
      image({ skin: 'common/hero2.png', runtime: 'uiScript/BgScaleImage' }),
      box({ var: 'superBackEffectBox', x: 375, centerY: 307 }),
      image({ skin: 'common/hero3.png', centerX: 0, bottom: 0 }),
    ]),
    box(middle, [
      box({ var: 'superHeroBox', width: 750, height: 1334 }, [
        box({ var: 'zhuanEffectBox', x: 375, y: 640 }),
        box({ var: 'modelScaleBox', x: 375, y: 950, scaleX: 1.3, scaleY: 1.3 }, [
          box({ var: 'boxModel', x: -145, y: -417, width: 290, height: 417 }),
        ]),
        image({ skin: 'img/herocut/plate.png', x: 70, y: 250, width: 76, height: 280 }, [
          title('', { var: 'nameIcon', x: 12, y: 92, width: 52, height: 176, fontSize: 46, wordWrap: true, leading: -6 }),
          image({ var: 'heroTypeIcon', x: 12, y: 36, width: 52, height: 52 }),
        ]),
        image({ var: 'heroPoint', x: 84, y: 548 }),
        image({ skin: 'img/herocut/plate.png', x: 622, y: 250, width: 56, height: 330 }, [
          words('', { ...outlined, var: 'characterLab', x: 15, y: 50, width: 26, height: 270, fontSize: 24, wordWrap: true }),
        ]),
        image({ skin: 'img/herocut/stars.png', centerX: 0, y: 980 }),
        box({ var: 'starList', centerX: 0, y: 982, width: 240, height: 34, scaleX: 1.25, scaleY: 1.25 }),
        image({ skin: 'img/herorecruit/bg_skill.png', y: 1050 }),
        skills('skillList', { y: 1064, width: 750 }),
        image({ skin: 'img/Palace/word.png', centerX: 0, y: 1196 }),
      ]),
      box({ var: 'showPrizeBox', y: 400, width: 750, height: 470 }, [
        image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: -60 }, [script('uiScript/Revolve')]),
        image({ skin: 'common/bg_ViFa.png', width: 750, height: 470 }),
        image({ skin: 'common/bg_ViFaNname.png', x: 75, y: -88 }),
        image({ skin: 'common/Title_3.png', x: 175, y: -76 }),
      ]),
      box({ var: 'btnShowBox', y: 400, width: 750, height: 640 }, [
        list(
          {
            var: 'heroList',
            x: 15,
            y: 70,
            width: 720,
            height: 388,
            repeatX: 6,
            spaceY: 12,
            vScrollBarSkin: ' ',
            runtime: 'uiScript/CenterList',
          },
          box({ width: 120, height: 148, runtime: 'play/common/grid/GridCell' }, [
            box({ name: 'boxCtn', x: 4, width: 112, height: 112 }),
            words('', { name: 'labName', y: 118, width: 120, align: 'center', fontSize: 22, color: ink.light }),
          ]),
        ),
        box({ var: 'propCtn', x: 160, y: 494, width: 200, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
          image({ skin: 'img/baseUI/bg_time1.png', width: 200, height: 44 }),
          box({ name: 'midBox', centerX: 0, height: 44 }, [
            box({ var: 'propIcon', name: 'moneyType', width: 44, height: 44 }),
            words('', { var: 'propNum', name: 'moneyValue', height: 44, valign: 'middle', color: ink.light }),
          ]),
        ]),
        blueButton('再抽十次', { var: 'btnAgain', x: 260, y: 586 }),
        goldButton('确定', { var: 'btnSure', x: 490, y: 586 }),
      ]),
      box({ var: 'upEffectBox', x: 375, y: 640, mouseEnabled: false }),
    ]),
  ]),
])
