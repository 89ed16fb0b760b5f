export * from './RewardTaskDispatchUI'
export * from './RewardTaskUI'
