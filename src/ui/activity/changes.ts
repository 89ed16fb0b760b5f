import { eventPage } from './bare'

export const ActHerobackUI = eventPage('common/bg_EliteCall1.jpg')
export const ActTimechangeUI = eventPage('common/Temple3.jpg')
