/** The classes that layouts name by their paths. */
export { LimitActEnterCell as 'play/mainCity/LimitActEnter/LimitActEnterCell' } from './LimitActEnter/LimitActEnterCell'
