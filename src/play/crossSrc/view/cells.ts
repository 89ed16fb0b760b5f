/** The classes that layouts name by their paths. */
export { KuaFu1Cell as 'play/crossSrc/view/KuaFu1Cell' } from './KuaFu1Cell'
export { KuaFu2Cell as 'play/crossSrc/view/KuaFu2Cell' } from './KuaFu2Cell'
