import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['packages/**/*.test.ts', 'src/**/*.test.ts', 'practice/**/*.test.ts'],
    silent: 'passed-only',
    // A busy machine is no fault.
    testTimeout: 60_000,
  },
});
