/** The classes that layouts name by their paths. */
export { GMCell as 'play/gm/GMCell' } from './GMCell'
export { GMCell as 'play/gm/GMCell1' } from './GMCell'
