export * from './ComStrongerUI'
