import { resolve } from 'node:path'
import { defineConfig } from 'vitest/config'

export default defineConfig({
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
  test: {
    include: ['{src,sandbox,test}/**/*.test.ts'],
    setupFiles: ['test/headless.ts', 'test/thrown.ts'],
    testTimeout: 30_000,
    // every file begins anew: one file is read quicker than 800, and a thread starts quicker than a process
    alias: { 'pixi.js': resolve('node_modules/pixi.js/dist/pixi.mjs') },
    pool: 'threads',
    // what has not changed is not compiled again
    experimental: { fsModuleCache: true },
  },
})
