import { once } from 'node:events'
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { networkInterfaces } from 'node:os'
import { fileURLToPath } from 'node:url'
import { version } from '../package.json'
import { builtPage, sendFile } from './server/files'
import { GameServer } from './server/GameServer'
import { LoginServer } from './server/LoginServer'
import { Store } from './server/Store'

interface Options {
  /** Any free one when left out. */
  port?: number
  host?: string
  /** Where the players are kept; no two sandboxes may share one. */
  dataFile: string
  resources?: string
  /** Clients below it are told to update. */
  leastVersion?: string
  /** Answers what is neither a resource nor a login request. */
  page?: RequestListener
}

/** What the page must know before it can ask anybody. */
export const pageConfig = (address: string) => ({
  version: 1,
  gameId: 1,
  platform: 'develop',
  basePath: 'res/',
  debug: false,
  loginType: 1,
  clientVersion: version,
  loginSrv: `${address}/directory`,
  noticeUrl: `${address}/notice`,
  metaDataServer: `${address}/meta/`,
  shareTitle: '云卷仙灵',
})

/** Starts the world outside the client on one port: page, resources, login server and game server. */
export async function startSandbox(options: Options) {
  const { port = 0, host = '127.0.0.1', dataFile, resources = 'build/res', leastVersion = version, page } = options
  const store = new Store(dataFile)
  const login = new LoginServer(store)
  const game = new GameServer(store, login)
  login.answers['/meta/clientVersion.json'] = () => ({ leastVersion })

  const answer: RequestListener = (request, response) => {
    const { pathname, searchParams } = new URL(request.url!, 'http://sandbox')
    const path = decodeURIComponent(pathname)
    const host = request.headers.host ?? 'localhost'
    const reply = login.answers[path]
    if (page && !reply && path !== '/config.js' && !path.startsWith('/res/')) return page(request, response)
    response.setHeader('access-control-allow-origin', '*')
    if (reply) response.setHeader('content-type', 'application/json').end(JSON.stringify(reply(Object.fromEntries(searchParams), host)))
    else if (path === '/config.js')
      response.setHeader('content-type', 'text/javascript').end(`zorvConfig = ${JSON.stringify(pageConfig(`http://${host}`))}`)
    else if (!path.startsWith('/res/') || !sendFile(resources, path.slice(5), response)) response.writeHead(404).end()
  }

  const server = createServer((request, response) => {
    try {
      answer(request, response)
    } catch (error) {
      console.error((error as Error).stack)
      response.writeHead(400).end()
    }
  })
  server.on('upgrade', (request, stream, head) => (request.url === '/game' ? game.connect(request, stream, head) : stream.destroy()))
  await once(server.listen(port, host), 'listening')

  return {
    address: `http://${host}:${(server.address() as AddressInfo).port}`,
    /** The game server alone can be stopped and started again. */
    game,
    async close() {
      game.stop()
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
      store.flush()
    },
  }
}

/** `npm start`: everything a person needs to play alone. With LAN=true, others in the same network can join. */
async function play() {
  const { buildResources } = await import('./resources')
  const networks = Object.values(networkInterfaces()).flat()
  const lan = process.env.LAN === 'true' && networks.find(network => network?.family === 'IPv4' && !network.internal)
  const page = lan ? await buildPage() : await livePage()
  const port = Number(process.env.PORT ?? 8000)
  const sandbox = await startSandbox({ port, host: lan ? lan.address : undefined, dataFile: `build/players-${port}.json`, page })
  await buildResources()
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => sandbox.close().then(() => process.exit()))
  console.log(sandbox.address)
}

/** The client as players get it: a phone would need a minute for its hundreds of single files. */
async function buildPage(outDir = 'build/page'): Promise<RequestListener> {
  const { build } = await import('vite')
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } })
  return builtPage(outDir)
}

/** The client as it is written: every change counts when the page is loaded again. */
async function livePage(): Promise<RequestListener> {
  const { createServer } = await import('vite')
  const fs = { deny: ['**/players*.json*', '**/.git/**', '.env', '.env.*', '*.{crt,pem}'] }
  const vite = await createServer({ appType: 'custom', server: { middlewareMode: true, hmr: false, ws: false, fs } })
  // as it stands: Vite would add a script that reloads the page at every change of a file
  return (request, response) => {
    if (!/^\/(\?|$)/.test(request.url!) || !sendFile('.', 'index.html', response)) vite.middlewares(request, response)
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url))
  await play().catch(error => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is taken. Choose another one: PORT=8001 npm start` : error)
    process.exit(1)
  })
