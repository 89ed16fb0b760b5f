// first of all
import './older'
import { Main } from './Main'

// tools that open screens by name put this onto the page
if ('withWorkbench' in globalThis) void import('../workbench')
void new Main().start(document.getElementById('game')!)
