import { defineConfig } from 'vitest/config'

export default defineConfig({
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
  test: {
    include: ['{src,sandbox,test}/**/*.test.ts'],
    setupFiles: ['test/headless.ts', 'test/thrown.ts'],
    testTimeout: 30_000,
    // what has not changed is not compiled again
    experimental: { fsModuleCache: true },
  },
})
