/*
 * Brings chat windows into a state to look at: a private talk after two whispers, the link box on
 * its third tab, and the choice of channels for the first hero in the bag.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { ChatLinkMan } from './ChatLinkMan'
import { HeroShareMan } from './HeroShareMan'

/** In the middle of a conversation. */
export const ChatPrivate = () => {
  for (const text of ['在吗？', '明天一起打副本吧 [微笑]']) LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'whisper', params: [text] })
  Managers.chatMan.openUI()
  Managers.chatMan.uiView.tabType.selectedIndex = 4
}
export const ChatLink = () => {
  Managers.chatMan.openUI()
  ChatLinkMan.getIns().show(Managers.chatMan.uiView.linkBox, () => true)
  ChatLinkMan.getIns().uiView.tabType.selectedIndex = 2
}
/**
 * With no heroes the first entry is undefined, and show returns without opening.
 */
export const HeroShare = () => HeroShareMan.getIns().show(GameData.getIns().bag.hero.list[0], 400, 600)
