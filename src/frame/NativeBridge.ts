import { answer, type Callback } from '../engine/Handler'
import type { Palisor } from './Palisor'

/** What the phone's native shell puts on the page as `zorvShell`. A web page has none. */
export interface NativeShell {
  ios: boolean
  /** Asks for something by its name; what gives a value answers with it. */
  call(name: string, answer?: (value: string) => void): void
  /** Runs when the phone's back key is pressed. */
  onBack?: () => void
  /** The publisher's platform, where the shell comes from there. */
  platform?: Palisor
}

/** The client's door to the native shell; in a web page every call is in vain. */
export const NativeBridge = {
  shell: (globalThis as { zorvShell?: NativeShell }).zorvShell,
  /** The device's id. */
  uuid: '',
  gameId: '',
  channelId: '',
  /** The version of this build that the app store reviews. */
  iosVerifyVersion: '',
  /** The app store is reviewing this build. */
  isIOSVerify: false,

  call(name: string) {
    NativeBridge.shell?.call(name)
  },

  initUUID() {
    NativeBridge.shell?.call('uuid', value => (NativeBridge.uuid = value))
  },

  initGameId() {
    NativeBridge.shell?.call('gameId', value => (NativeBridge.gameId = value))
  },

  initChannelId() {
    NativeBridge.shell?.call('channelId', value => (NativeBridge.channelId = value))
  },

  initIOSVerifyVersion(callback: Callback) {
    NativeBridge.shell?.call('iosVerifyVersion', value => {
      NativeBridge.iosVerifyVersion = value
      answer(callback)
    })
  },
}
