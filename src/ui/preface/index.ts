export * from './CreateRoleUI'
export * from './PrefaceUI'
