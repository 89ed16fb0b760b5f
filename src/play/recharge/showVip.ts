import type { ScreenView } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** Tells the player's VIP level, and what he has to pay for the next one, above the pages that sell. */
export function showVip(ui: ScreenView<'Pay'> | ScreenView<'Vip'>): void {
  const { labCurLevel, boxUnMax, labMore, labNextLevel, imgLevelRwd, imgProg, labProg, labMax } = ui,
    { vip, vipTpl, vipData } = GameData.getIns().master,
    need = vipTpl?.exp ?? 0,
    next = TplMan.getTplInfo(TplName.VIP, vip + 1)
  labCurLevel.text = `VIP${vip}`
  boxUnMax.visible = !!next
  labMax.visible = !next
  if (!next) return
  labMore.text = `${need - vipData.point}元`
  labNextLevel.text = `VIP${next.level}`
  imgLevelRwd.skin = next.levelRwdPic && ResMan.getUrl(ResType.IMAGE_ICON, next.levelRwdPic)
  imgProg.value = vipData.point / need
  labProg.text = `${vipData.point}/${need}`
}
