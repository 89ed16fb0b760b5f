export * from './LoadingUI'
export * from './LoginUI'
