export * from './AnimPlayer'
/** How screens call an effect and a figure with named motions: one player shows both. */
export { AnimPlayer as SkeletonAni, AnimPlayer as UIEffect } from './AnimPlayer'
export * from './RoleModel'
