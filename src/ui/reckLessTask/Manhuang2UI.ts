/*
 * Asks for confirmation before a buff is activated, listing the rewards that will be lost.
 */
import { blueButton, closeButton, goldButton, ink, popup, rewards, words } from '../pieces'

/**
 * The buttons stand evenly about the middle: (190 + 462) / 2 = 326.
 */
export const Manhuang2UI = popup('提示', { width: 652, height: 410 }, [
  words('激活该Buff后将不能领取以下奖励，您确认要激活吗？', { x: 30, y: 92, width: 592, align: 'center', color: ink.dark }),
  rewards('list', { x: 26, y: 146, width: 600 }),
  blueButton('取消', { var: 'btnCancel', x: 190, y: 330 }),
  goldButton('确认', { var: 'btnSure', x: 462, y: 330 }),
  closeButton(),
])
