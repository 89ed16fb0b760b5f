import { FlyWordText } from './FlyWordText'

/** The floating word of a shield that has taken a blow without loss. */
export class FlyWordMark extends FlyWordText {
  constructor(x: number, y: number) {
    super(x, y, '格挡', 30, '#bfe8ff')
  }
}
