/*
 * Lays out a popup that lists skills in a grid under tabs for four grades.
 */
import { box, image, list, tab } from '../../engine'
import { closeButton, ink, pictureButton, popup, words, wordTab } from '../pieces'

/**
 * Four tabs of 144 fill the width of 576, and four cells of 155 fill the list's 620. Its height of
 * 516 is three rows of 172, so further rows are reached by scrolling.
 */
export const SkillPreviewUI = popup('技能预览', { width: 690, height: 720 }, [
  tab({ var: 'tabType', x: 30, y: 84, width: 576, selectedIndex: 0 }, [
    wordTab(0, '初级技能', 144),
    wordTab(1, '中级技能', 144),
    wordTab(2, '高级技能', 144),
    wordTab(3, '超级技能', 144),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 26, y: 142, width: 638, height: 530 }),
  list(
    { var: 'listSkill', x: 35, y: 148, width: 620, height: 516, repeatX: 4, vScrollBarSkin: ' ' },
    box({ width: 155, height: 172, runtime: 'play/skill/SkillPreviewCell' }, [
      box({ name: 'boxCtn', x: 24, y: 10, width: 106, height: 108 }),
      image({ name: 'imgRare', x: 6, y: 4 }),
      words('', { name: 'labName', y: 126, width: 155, align: 'center', color: ink.dark }),
    ]),
  ),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 638, y: 112 }),
  closeButton(),
])
