/** The classes that layouts name by their paths. */
export { PropGetInfoCell as 'play/prop/PropGetInfoCell' } from './PropGetInfoCell'
