/** How to open the screens that need something to show, by their names; each feature has its own. */
export * from '../play/battle/samples'
export * from '../play/common/samples'
export * from '../play/guide/samples'
export * from '../play/hero/samples'
export * from '../play/master/samples'
export * from '../play/notice/samples'
export * from '../play/prop/samples'
export * from '../play/shop/samples'
