import type { Tries } from '../floors/Tries'

/** What a button says that sweeps: the price once free sweeps are used up, and grey when none can be bought either. */
export const sweepFace = ({ left, leftToBuy, price }: Tries): { price: boolean; text: string; gray: boolean } => ({
  price: !left && leftToBuy > 0,
  text: !left && leftToBuy ? `${price}扫荡` : '扫荡',
  gray: !left && !leftToBuy,
})
