export * from './BagUI'
