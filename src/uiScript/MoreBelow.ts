import { Behaviour, clock, List, type Sprite } from '../engine'

/** Shows its owner only while the list beside it goes on below. */
export class MoreBelow extends Behaviour {
  attach(owner: Sprite) {
    owner.on('display', clock, clock.everyFrame, [owner, look]).on('undisplay', clock, clock.clear, [owner, look])
  }
}

function look(this: Sprite) {
  const list = this.parent!.children.find(child => child instanceof List)
  this.visible = !!list && !list.scroller.atEnd
}
