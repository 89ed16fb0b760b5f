/** The classes that layouts name by their paths. */
export { MailCell as 'play/mail/MailCell' } from './MailCell'
