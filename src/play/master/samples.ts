/** How to open the popups that show something given, by the names of their screens. */
import { AddCPMan } from './AddCPMan'
import { LevelUpMan } from './LevelUpMan'

export const AddCP = () => AddCPMan.getIns().show(12480, 1356)
export const LevelUp = () => LevelUpMan.getIns().show({ oldLevel: 9, newLevel: 10, rwd: '0:1:50#0:0:20000#3:100001:20' })
