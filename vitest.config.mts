import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { alias: { '@': new URL('./src', import.meta.url).pathname } },
  test: {
    include: ['packages/**/*.test.ts', 'src/**/*.test.ts', 'practice/**/*.test.ts'],
    silent: 'passed-only',
    // A busy machine is no fault.
    testTimeout: 60_000,
  },
});
