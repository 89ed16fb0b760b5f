import { sacrificePage } from './pieces'

export const backPage = sacrificePage(3, [])
