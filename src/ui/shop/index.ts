export * from './ShopBuyUI'
export * from './ShopElfUI'
export * from './ShopUI'
