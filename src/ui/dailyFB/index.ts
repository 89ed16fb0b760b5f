export * from './DailyFBUI'
