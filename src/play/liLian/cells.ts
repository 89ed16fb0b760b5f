/** The classes that layouts name by their paths. */
export { LiLianCell as 'play/liLian/LiLianCell' } from './LiLianCell'
