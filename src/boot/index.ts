// first of all
import './older'
import { Screens } from '../frame/Screens'
import { Main } from './Main'

void new Main().start(document.getElementById('game')!)

/** It opens screens by name, for tools that put this onto the page. It comes when the first screen has been drawn, and keeps no player waiting. */
const addWorkbench = () => {
  const isShown = Screens.open.length || Screens.alerts.children.length
  requestAnimationFrame(isShown ? () => void import('../workbench') : addWorkbench)
}
if ('withWorkbench' in globalThis) addWorkbench()
