import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { type Browser, chromium } from 'playwright-core'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome']
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
]

function find(): string | undefined {
  const { CHROME } = process.env
  if (CHROME) return existsSync(CHROME) ? CHROME : undefined
  const onPath = names.flatMap(name =>
    (process.env.PATH ?? '').split(process.platform === 'win32' ? ';' : ':').map(dir => `${dir}/${name}`),
  )
  return [...onPath, ...places].find(existsSync)
}

/** Debian's own packages, for a machine that is ours alone. Tests ask at the same moment: they take turns, and whoever comes later finds it there. */
function install() {
  const debian = '/etc/debian_version',
    packages = 'apt-get update && apt-get install -y --no-install-recommends chromium fonts-noto-cjk'
  if (process.env.CHROME || process.getuid?.() !== 0 || !existsSync(debian)) return
  console.log('installing chromium and fonts-noto-cjk')
  try {
    execFileSync('flock', [debian, 'sh', '-c', `command -v chromium || (${packages})`], {
      stdio: ['ignore', 'ignore', 'pipe'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
  } catch (error) {
    console.error((error as Error).message)
  }
}

/** The file of the machine's Chrome or Chromium, if there is one or can be. */
export function findBrowser(): string | undefined {
  if (!find()) install()
  return find()
}

/** Ms for whatever a page waits for: a busy machine takes its time. */
const PATIENCE = 120_000

/** The machine's Chrome or Chromium, without a window, drawing WebGL in software. */
export async function openBrowser(): Promise<Browser> {
  const executablePath = findBrowser()
  if (!executablePath) throw new Error('No browser: install Chrome or Chromium, or name its file in the variable CHROME')
  const browser = await chromium.launch({
    timeout: PATIENCE,
    executablePath,
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--autoplay-policy=no-user-gesture-required',
    ],
  })
  return browser.on('context', context => context.setDefaultTimeout(PATIENCE))
}
