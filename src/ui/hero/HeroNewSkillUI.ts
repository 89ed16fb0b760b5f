/*
 * Shows a newly gained skill inside the common celebration frame, with its icon, name and
 * description.
 */
import { html, image, script } from '../../engine'
import { celebration, ink, words } from '../pieces'
import { CAPTION } from './pieces'

/**
 * The anchors of 0.5 let the second picture turn about its own middle, 375, 122. That is also the
 * middle of imgCtn (315 + 60, 62 + 60), which follows it and so stays in front.
 */
export const HeroNewSkillUI = celebration('img/herocut/newSkill.png', 330, [
  image({ skin: 'img/herocut/Di_dy1.png', y: 40, width: 750, height: 272 }),
  image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: 122, width: 300, height: 300 }, [script('uiScript/Revolve')]),
  image({ var: 'imgCtn', skin: 'img/grid/bg_skill.png', x: 315, y: 62, width: 120, height: 120 }),
  words('', { var: 'labName', y: 194, width: 750, align: 'center', fontSize: 30, color: CAPTION }),
  html({ var: 'labDesc', x: 116, y: 244, width: 517, fontSize: 24, leading: 10, align: 'center', color: ink.light }),
])
