import { afterEach } from 'vitest'

/** What handlers and other callbacks threw: it fails the test that caused it. A test that expects it stubs `reportError`. */
const thrown: unknown[] = []
globalThis.reportError = error => thrown.push(error)
afterEach(() => {
  const [first] = thrown.splice(0)
  if (first) throw first
})
