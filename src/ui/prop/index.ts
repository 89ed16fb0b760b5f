export * from './PropGetInfoUI'
