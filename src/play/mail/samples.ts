/*
 * Opens the newest letter; the store must already hold one.
 */
import { MailDetailMan } from './MailDetailMan'
import { MailStore } from './MailStore'

export const MailDetail = () => MailDetailMan.getIns().show(MailStore.letters[0]._idHex)
