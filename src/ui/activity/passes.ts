import { image, view } from '../../engine'
import { closeButton, costAsk, timeLeft, title } from '../pieces'

const pass = (name: string) =>
  view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
    image({ skin: 'common/bg_Activity.jpg', runtime: 'uiScript/BgScaleImage' }),
    title(name, { x: 30, y: 140, width: 480, fontSize: 96 }),
    timeLeft('labTime', '重置时间：', { x: 40, y: 280 }),
    closeButton({ x: 706, y: 148 }),
  ] as const)

export const NotepadUI = pass('试炼战令')
export const PalaceNotepadUI = pass('迷宫战令')
export const SummerNotepadUI = pass('夏日作战')

export const NotepadBuyUI = costAsk('积分购买', [])
