/*
 * Gives the personal windows short openers without arguments: four open a window as it is, three
 * go straight to a tab of the decoration window. A manager is looked up only when its opener is
 * called, so importing opens nothing.
 */
import { PersonalBugMan } from './PersonalBugMan'
import { PersonalDecorateMan } from './PersonalDecorateMan'
import { PersonalGiftMan } from './PersonalGiftMan'
import { PersonalRenameMan } from './PersonalRenameMan'

export const PersonalRename = () => PersonalRenameMan.getIns().openUI()
export const PersonalGift = () => PersonalGiftMan.getIns().openUI()
export const PersonalBug = () => PersonalBugMan.getIns().openUI()
export const PersonalDecorate = () => PersonalDecorateMan.getIns().openUI()
export const DecorateFrames = () => PersonalDecorateMan.getIns().openTab(1)
export const DecorateAvatars = () => PersonalDecorateMan.getIns().openTab(2)
export const DecorateTitles = () => PersonalDecorateMan.getIns().openTab(3)
