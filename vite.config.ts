import { resolve } from 'node:path'
import { defineConfig } from 'vitest/config'
import { whole } from './tools/whole.ts'

export default defineConfig({
  plugins: [whole()],
  // a build may lie in any folder of a web server
  base: './',
  // what older phones lack besides is in boot/older.ts
  build: { target: ['es2022', 'safari16'], chunkSizeWarningLimit: 2000 },
  test: {
    include: ['{src,sandbox,test}/**/*.test.ts'],
    globalSetup: 'test/resources.ts',
    setupFiles: ['test/anew.ts', 'test/headless.ts'],
    // a busy machine takes its time: no test has a limit of its own
    testTimeout: 1_800_000,
    hookTimeout: 1_800_000,
    expect: { poll: { timeout: 120_000 } },
    // one file is read quicker than 800
    alias: { 'pixi.js': resolve('node_modules/pixi.js/dist/pixi.mjs') },
    pool: 'threads',
    // `test/anew.ts` begins every file anew
    isolate: false,
  },
})
