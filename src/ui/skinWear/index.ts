export * from './LihuitipsUI'
export * from './LihuiUI'
export * from './SkinGetUI'
