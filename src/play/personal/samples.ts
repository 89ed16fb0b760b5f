import { PersonalBugMan } from './PersonalBugMan'
import { PersonalGiftMan } from './PersonalGiftMan'
import { PersonalRenameMan } from './PersonalRenameMan'

export const PersonalRename = () => PersonalRenameMan.getIns().openUI()
export const PersonalGift = () => PersonalGiftMan.getIns().openUI()
export const PersonalBug = () => PersonalBugMan.getIns().openUI()
