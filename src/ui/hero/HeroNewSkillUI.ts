import { html, image, script, view } from '../../engine'
import { ink, words } from '../pieces'

export const HeroNewSkillUI = view({ width: 750, height: 360, centerX: 0, centerY: 0 }, [
  image({ var: 'imgBg', skin: 'img/herocut/Di_dy1.png', width: 750, height: 360 }),
  image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: 110, width: 300, height: 300 }, [script('uiScript/Revolve')]),
  image({ skin: 'img/herocut/newSkill.png', x: 185, y: -66 }),
  image({ var: 'imgCtn', skin: 'img/grid/bg_skill.png', x: 315, y: 50, width: 120, height: 120 }),
  words('', { var: 'labName', y: 184, width: 750, align: 'center', fontSize: 30, color: '#ffe6a3' }),
  html({ var: 'labDesc', x: 116, y: 236, width: 517, fontSize: 24, leading: 10, align: 'center', color: ink.light }),
  image({ skin: 'img/Palace/word.png', centerX: 0, bottom: -64 }),
])
