export * from './VideoUI'
