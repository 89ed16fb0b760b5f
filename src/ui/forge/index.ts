export * from './ForgeUI'
export * from './popups'
