import { answer, type Callback } from '../../engine/Handler'

/** Stands in for a platform during development: everything succeeds. */
export const DevelopSdk = {
  /** The game server of the development counts every order as paid. */
  pay(_order: unknown) {},
  checkCanShare: (callback: Callback<[boolean]>) => answer(callback, true),
  setShareCallback: (callback: Callback) => answer(callback),
  share: (callback: Callback) => answer(callback),
}
