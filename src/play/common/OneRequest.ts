import { clock } from '../../engine'

/** For requests of which only one may be under way, whatever they ask: until its answer has come, but no longer than so many ms. */
export class OneRequest {
  private until = 0

  constructor(private readonly patience = 2000) {}

  get isUnderWay(): boolean {
    return clock.now < this.until
  }

  /** Answers whether the request may be made, which then is under way. */
  begin(): boolean {
    if (this.isUnderWay) return false
    this.until = clock.now + this.patience
    return true
  }

  end(): void {
    this.until = 0
  }
}
