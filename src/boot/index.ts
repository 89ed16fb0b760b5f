// first of all
import './older'
import { Main } from './Main'

const started = new Main().start(document.getElementById('game')!)

// tools that open screens by name put this onto the page; it comes when the login has been drawn, and keeps no player waiting
const nextFrame = () => new Promise(requestAnimationFrame)
if ('withWorkbench' in globalThis)
  void started
    .then(nextFrame)
    .then(nextFrame)
    .then(() => import('../workbench'))
