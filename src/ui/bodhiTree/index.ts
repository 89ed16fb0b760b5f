export * from './BodhiTreeUI'
