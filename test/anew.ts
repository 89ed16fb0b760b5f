/** A thread goes on from file to file and keeps what it has compiled, but each file begins in a new world. */
import { afterEach, vi } from 'vitest'

vi.resetModules()
vi.unstubAllGlobals()
// all mocks that were ever made are kept in a set, each with the world that it was made in
const { forEach, clear } = Set.prototype
Set.prototype.forEach = clear
vi.clearAllMocks()
Set.prototype.forEach = forEach
// a world before may have had its own time
Date.now = () => Math.floor(performance.timeOrigin + performance.now())

/** What handlers and other callbacks threw: it fails the test that caused it. A test that expects it stubs `reportError`. */
const thrown: unknown[] = []
globalThis.reportError = error => thrown.push(error)
afterEach(() => {
  const [first] = thrown.splice(0)
  if (first) throw first
})
