import type { Callback } from '../../engine/Handler'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { DevelopSdk } from './DevelopSdk'
import { MorlanNativeSdk, MorlanWebSdk } from './MorlanSdk'
import type { PlatformLogin } from '../../frame/Palisor'
import { PlatformCode } from '../../frame/def/PlatformCode'

/** The publisher's platform, where the client runs on it. */
export function morlan() {
  if (GlobalConfig.platform !== PlatformCode.MORLAN) return undefined
  return GlobalConfig.isNative ? MorlanNativeSdk : MorlanWebSdk
}
const sdk = () => morlan() ?? (GlobalConfig.platform === PlatformCode.DEVELOP ? DevelopSdk : undefined)

/** The platform that the client runs on. Callbacks run only on success; an unknown platform does nothing. */
export const PlatformSdk = {
  login(callback: Callback<[PlatformLogin]>) {
    morlan()?.login(callback)
  },

  /** Without a platform of its own to leave, the client starts again. */
  logout() {
    const platform = morlan()
    if (platform) platform.logout()
    else GlobalConfig.reload()
  },

  pay(order: unknown) {
    sdk()?.pay(order)
  },

  /** The one callback that hears of a refusal too, as false. */
  checkCanShare(callback: Callback<[boolean]>) {
    sdk()?.checkCanShare(callback)
  },

  setShareCallback(callback: Callback) {
    sdk()?.setShareCallback(callback)
  },

  share(callback: Callback) {
    sdk()?.share(callback)
  },
}
