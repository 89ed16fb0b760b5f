import type { Hears } from '../../frame/DataMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { PersonalMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { LaterMan } from '../LaterMan'
import { Managers } from '../Managers'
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
      [PersonalMsg.ADD_FRAME_REC]: ({ frame }) => {
        DecorateStore.addFrame(frame)
        Managers.noticeMan.showNotice(`获得头像框：${TplMan.getTplInfo(TplName.HEAD_FRAME, frame.tid)?.name}`)
      },
      [PersonalMsg.ADD_TITLE_REC]: ({ title }) => {
        DecorateStore.addTitle(title)
        Managers.noticeMan.showNotice(`获得称号：${TplMan.getTplInfo(TplName.TITLE, title.tid)?.name}`)
      },
    }
  }
}
