import { Behaviour, clock, List, type Sprite } from '../engine'

/** Shows its owner only while the list before it goes on below. */
export class MoreBelow extends Behaviour {
  attach(owner: Sprite) {
    owner.on('display', clock, clock.everyFrame, [owner, look]).on('undisplay', clock, clock.clear, [owner, look])
  }
}

function look(this: Sprite) {
  const { children } = this.parent!,
    list = children.slice(0, children.indexOf(this)).findLast(child => child instanceof List)
  this.visible = !!list && !list.scroller.atEnd
}
