import { loader } from './Loader'
import { Pack, Shelf } from './Pack'
import { device } from './device'

/** A file shared by everybody who shows it; its users get the address back once it is loaded. */
export class ResPack extends Pack<string> {
  private static shelf = new Shelf<string, ResPack>(
    address => new ResPack(address),
    () => (device.native ? 1000 : 30000),
  )
  static getRes = ResPack.shelf.getRes.bind(ResPack.shelf)
  static delRes = ResPack.shelf.delRes.bind(ResPack.shelf)

  protected value = this.key

  constructor(address: string) {
    super(address)
    this.fetch()
  }

  protected fetch() {
    loader[this.told ? 'loadAhead' : 'load'](this.key, file => this.finish(file, 'ResPackLoadFail'))
  }

  clear() {
    loader.cancel(this.key)
    loader.clear(this.key)
  }
}
