export * from './KuaFu1UI'
export * from './KuaFu2UI'
export * from './ResetMapUI'
