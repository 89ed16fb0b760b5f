/*
 * Confirms a summon paid with points, showing a hero and a tip above the button.
 */
import { box } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * Hero and button share the middle: 285 + 60 = 345.
 */
export const RecruitPointUI = popup('积分召唤', { width: 690, height: 418 }, [
  words('消耗1000点积分可进行积分召唤，必出5星传说英雄', { y: 84, width: 690, align: 'center', color: ink.dark }),
  box({ var: 'heroGrid', x: 285, y: 130, width: 120, height: 120 }),
  words('', { var: 'tipLab', y: 260, width: 690, align: 'center', color: ink.accent }),
  goldButton('召唤', { var: 'btnRecruit', x: 345, y: 334 }),
  closeButton(),
])
