import type { Samples } from '../../src/protocol/tables'

const POINT = 1,
  TALK = 2

/** The first steps of a new player: kind, assistant's text, bubble, the screen that opens the step, then where the control is. */
const firstSteps: [type: number, tip: string, bubble: string, open: string, panel: string, component: string][] = [
  [POINT, '欢迎来到三界！先去看看你的英雄吧。', '点击查看英雄', 'MainCity', 'BottomBar', 'btnHero'],
  [POINT, '每位英雄都有自己的本领，选一位看看。', '选择一位英雄', 'Hero', 'Hero', 'list0Hero.0'],
  [POINT, '用资源提升英雄，战斗会更轻松，试试看！', '点击提升', 'HeroDetail', 'HeroDetail', 'btn0Up'],
  [TALK, '做得好！带上你的英雄，去三界闯荡吧。', '', 'HeroDetail', 'HeroDetail', ''],
  [POINT, '冒险的大门已经打开，出发吧！', '点击前往冒险', '', 'BottomBar', 'btnAdventure'],
  [POINT, '首领就在前方，去赢下第一场胜利！', '点击挑战首领', 'Adventure', 'Adventure', 'btnBoss'],
]

export const guide = {
  GUIDE: firstSteps.map(([type, descTip, descBubble, openUIName, targetPanel, targetComponent], i) => ({
    id: i + 1,
    group: 1,
    type,
    descTip,
    descBubble,
    openUIName,
    closeUIName: '',
    targetPanel,
    targetComponent,
    targetRect: '',
    cityScroll: 0,
  })),
} satisfies Samples
