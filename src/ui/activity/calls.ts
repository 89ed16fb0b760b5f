import { eventPage } from './bare'

export const EliteCallUI = eventPage('common/bg_EliteCall.png')
export const LimitEliteCallUI = eventPage('common/bg_EliteCall.png')
