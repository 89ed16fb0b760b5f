/** Installs the packages that the lock file names, when they are missing or it has changed. Runs before anything is installed. */
import { execSync } from 'node:child_process'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'

const lock = readFileSync('package-lock.json', 'utf8')
const mark = 'node_modules/.installed'
if (!existsSync(mark) || readFileSync(mark, 'utf8') !== lock) {
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' })
  writeFileSync(mark, lock)
}
