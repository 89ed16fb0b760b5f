/** What the engine must know of where it runs. */
export const runtime = {
  /** Inside the phone's native shell, where memory is short. */
  native: false,
}
