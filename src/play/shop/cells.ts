/** The classes that layouts name by their paths. */
export { SubAndAdd as 'play/forge/SubAndAddNum' } from './SubAndAdd'
export { SubAndAdd as 'play/shop/SubAndAdd' } from './SubAndAdd'
export { ShopCell as 'play/shop/ShopCell' } from './ShopCell'
export { ShopElfCell as 'play/shop/ShopElfCell' } from './ShopElfCell'
