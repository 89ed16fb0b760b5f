/*
 * Explains the chances of the draws in one long scrolling panel. Headings and rows of chances are
 * placed by fixed heights, not stacked by the layout, and the fields in them are filled by name.
 */
import { box, html, image, panel } from '../../engine'
import { closeButton, ink, pictureButton, popup, words } from '../pieces'

const WIDE = 606,
  ROW = 40
/** A heading with the way to more about it; what belongs to it begins 58 below. */
const heading = <const B extends string = ''>(caption: string, y: number, more = '' as B) =>
  box({ y, width: WIDE, height: 52 }, [
    image({ skin: 'img/baseUI/bg3.png', width: WIDE, height: 52 }),
    words(caption, { x: 20, height: 50, valign: 'middle', fontSize: 26, color: ink.accent }),
    pictureButton('img/herorecruit/btn0.png', { var: more, x: WIDE - 36, y: 25, visible: !!more }),
  ])
/**
 * The number in `name` counts rows within a section from 0, not stars: `friendGaiLv0` is for two
 * stars.
 */
const chance = <const V extends string>(stars: number, name: V, y: number) =>
  box({ y, width: WIDE, height: ROW }, [
    words(`${stars}星英雄`, { x: 40, y: 6 }),
    words('', { var: name, x: 420, y: 6, width: 146, align: 'right', color: ink.dark }),
  ])

/**
 * A section's rows start 58 below its heading and are 40 apart, and the next heading comes 10
 * after the last: 142 + 58 + 5 * 40 + 10 = 410. Adding a row therefore means moving everything
 * below it by 40. `specialTipBox` has no height and stands last, so a long text pushes into
 * nothing.
 */
export const RecruitRuleUI = popup('规则说明', { width: 690, height: 860 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 72, width: 622, height: 732 }),
  panel({ var: 'uiPanel', x: 42, y: 82, width: WIDE, height: 712, vScrollBarSkin: ' ' }, [
    heading('掉率概率', 0),
    box({ var: 'gaiLvTipBox', x: 20, y: 64, width: 566, height: 70 }, [html({ var: 'gaiLvTip', width: 566, fontSize: 24, leading: 8 })]),
    heading('基础召唤', 142, 'btnBasicDetail'),
    chance(1, 'basicGaiLv0', 200),
    chance(2, 'basicGaiLv1', 240),
    chance(3, 'basicGaiLv2', 280),
    chance(4, 'basicGaiLv3', 320),
    chance(5, 'basicGaiLv4', 360),
    heading('友情召唤', 410, 'btnFriendDetail'),
    chance(2, 'friendGaiLv0', 468),
    chance(3, 'friendGaiLv1', 508),
    chance(4, 'friendGaiLv2', 548),
    chance(5, 'friendGaiLv3', 588),
    heading('高级召唤', 638, 'btnHightDetail'),
    chance(3, 'hightGaiLv0', 696),
    chance(4, 'hightGaiLv1', 736),
    chance(5, 'hightGaiLv2', 776),
    heading('积分召唤', 826, 'btnPointsDetail'),
    chance(5, 'pointGaiLv0', 884),
    heading('特殊说明', 934),
    box({ var: 'specialTipBox', x: 20, y: 998, width: 566 }, [html({ var: 'specialTip', width: 566, fontSize: 24, leading: 8 })]),
  ]),
  closeButton(),
])
