/** The classes that layouts name by their paths. */
export { SubAndAdd as 'play/forge/SubAndAddNum' } from './SubAndAdd'
export { SubAndAdd as 'play/shop/SubAndAdd' } from './SubAndAdd'
