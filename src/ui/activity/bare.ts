import { image, view } from '../../engine'
import { timeLeft } from '../pieces'

/** A page of a holder with its picture and the time left. */
export const eventPage = (skin: string) =>
  view({ width: 750, top: 0, bottom: 0 }, [
    image({ var: 'imgBanner', skin, runtime: 'uiScript/AutoImage' }),
    timeLeft('labTime', '剩余时间：', { x: 24, y: 94 }),
  ] as const)
