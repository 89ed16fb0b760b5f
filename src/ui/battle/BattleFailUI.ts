/*
 * Shows a lost fight with a title, four ways to grow stronger and two buttons below. The ways
 * stand 170 apart from x 45, so the last ends at 45 + 3 * 170 + 150 = 705 and leaves 45 on the
 * right as on the left.
 */
import { box, image, script, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, title, words } from '../pieces'

/** A way to grow stronger, with its sign and its name. */
const way = <const V extends string>(field: V, i: number, caption: string) =>
  box({ var: field, x: 45 + i * 170, y: 321, width: 150, height: 142 }, [
    script('uiScript/ScaleClick'),
    image({ skin: 'img/baseUI/bg3.png', x: 24, width: 102, height: 102 }),
    image({ skin: `icon/fg100${i + 1}.png`, x: 24, width: 102, height: 102 }),
    words(caption, { y: 110, width: 150, align: 'center', color: ink.light }),
  ])

/**
 * boxEffect comes after the backdrop to be drawn over it, and takes no clicks. The index given to
 * way also picks the picture: 0 gives fg1001 and 3 gives fg1004.
 */
export const BattleFailUI = view({ width: 750, height: 593, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_ViFa.png', y: 54, width: 750, height: 539 }),
  box({ var: 'boxEffect', width: 750, height: 150, mouseEnabled: false }),
  title('', { var: 'labTitle', y: 144, width: 750, height: 44, fontSize: 32 }),
  pictureButton('img/baseUI/Hurt.png', { var: 'btnStatis', x: 690, y: 166 }),
  words('失败，不要气馁,', { y: 208, width: 750, align: 'center', fontSize: 26, color: ink.light }),
  words('可以通过以下方式提升实力!', { y: 246, width: 750, align: 'center', fontSize: 26, color: ink.light }),
  way('btnRecruit', 0, '英雄召唤'),
  way('btnHero', 1, '英雄培养'),
  way('btnForge', 2, '更换装备'),
  way('btnArtifact', 3, '提升法宝'),
  blueButton('确定', { var: 'btnSure', x: 220, y: 526 }),
  goldButton('返回', { var: 'btnReturn', x: 530, y: 526 }),
])
