export * from './ShopBuyUI'
