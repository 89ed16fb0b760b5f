/** What the engine must know of the phone it runs on. */
export const device = {
  /** Inside the phone's native shell, where memory is short. */
  native: false,
  /** It knows that it has no network. */
  get isOffline(): boolean {
    return globalThis.navigator?.onLine === false
  },
}
