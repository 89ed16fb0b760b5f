/** The classes that layouts name by their paths. */
export { OptionalGiftCell as 'play/bag/OptionalGiftCell' } from './OptionalGiftCell'
export { PropGetInfoCell as 'play/prop/PropGetInfoCell' } from './PropGetInfoCell'
export { PropUseInfoCell as 'play/prop/PropUseInfoCell' } from './PropUseInfoCell'
