import { createReadStream, statSync } from 'node:fs'
import type { RequestListener, ServerResponse } from 'node:http'
import { extname, join, resolve, sep } from 'node:path'
import { pipeline } from 'node:stream'
import { createGzip } from 'node:zlib'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.fnt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.woff2': 'font/woff2',
}

/** Sends a file of a folder, and nothing that lies outside of it. False when there is none. */
export function sendFile(folder: string, path: string, response: ServerResponse): boolean {
  const file = join(resolve(folder), path)
  const type = types[extname(file)] ?? 'application/octet-stream'
  if (!file.startsWith(resolve(folder) + sep) || path.includes('\0') || !statSync(file, { throwIfNoEntry: false })?.isFile()) return false
  response.setHeader('content-type', type)
  // a file whose name carries its digest never changes: resources, and all that the bundler lays into its folder
  response.setHeader('cache-control', /(^|\/)assets\/|-[0-9a-f]{10}\.\w+$/.test(path) ? 'max-age=31536000, immutable' : 'no-cache')
  const zip = /json|text/.test(type) && /gzip/.test(`${response.req.headers['accept-encoding']}`)
  if (zip) response.setHeader('content-encoding', 'gzip')
  pipeline([createReadStream(file), ...(zip ? [createGzip()] : []), response], () => {})
  return true
}

/** Answers with the built client that lies in a folder. */
export const builtPage =
  (folder: string): RequestListener =>
  (request, response) => {
    const { pathname } = new URL(request.url!, 'http://page')
    if (!sendFile(folder, pathname === '/' ? 'index.html' : pathname.slice(1), response)) response.writeHead(404).end()
  }
