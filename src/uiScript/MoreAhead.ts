import { Behaviour, clock, type Sprite } from '../engine'

/** Shows its owner only while what scrolls before it goes on. */
export class MoreAhead extends Behaviour {
  attach(owner: Sprite) {
    owner.on('display', clock, clock.everyFrame, [owner, look]).on('undisplay', clock, clock.clear, [owner, look])
  }
}

function look(this: Sprite) {
  const { children } = this.parent!,
    scroller = children.slice(0, children.indexOf(this)).findLast(child => child.scroller)?.scroller
  this.visible = !!scroller && !scroller.atEnd
}
