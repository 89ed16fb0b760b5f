import type { Hears } from '../../frame/DataMan'
import { PersonalMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'
import { SkinGetMan } from '../skinWear/SkinGetMan'
import { DecorateStore } from './DecorateStore'

/** Keeps what the player adorns himself and his heroes with. */
export class SpaceMan extends LaterMan {
  protected override hears(): Hears {
    return {
      [PersonalMsg.DECORATE_DATA_REC]: ({ show }) => DecorateStore.init(show),
      [PersonalMsg.ACTIVE_SKIN_REC]: ({ skin }) => {
        DecorateStore.addSkin(skin)
        SkinGetMan.getIns().showGetInfoSkin(skin.tid)
      },
      [PersonalMsg.ADD_FRAME_REC]: ({ frame }) => DecorateStore.addFrame(frame),
      [PersonalMsg.ADD_TITLE_REC]: ({ title }) => DecorateStore.addTitle(title),
    }
  }
}
