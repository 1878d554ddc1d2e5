const { jsWithTs, ...preset } = require('jest-expo/android/jest-preset');
const { CHAT, PRACTICE } = require('./ports');

// Written into the client's code, as a build does.
Object.assign(process.env, {
  EXPO_PUBLIC_STAGE: 'test',
  EXPO_PUBLIC_TEST_HOST: `http://localhost:${PRACTICE}`,
  EXPO_PUBLIC_TEST_CHAT_HOST: `http://localhost:${CHAT}`,
});

const CODE = '\\.[jt]sx?$';
const [transformer, options] = preset.transform[CODE];

/** Draws the phone's side of the client in Node: Android's files, React Native's own components. */
module.exports = {
  ...preset,
  rootDir: `${__dirname}/..`,
  roots: ['<rootDir>/phone'],
  testMatch: ['**/*.test.tsx'],
  testEnvironment: '<rootDir>/phone/environment.js',
  globalSetup: '<rootDir>/phone/practice.js',
  setupFiles: [...preset.setupFiles, '<rootDir>/phone/network.ts', '<rootDir>/phone/device.ts'],
  transform: {
    ...preset.transform,
    // Code that the client loads later is loaded like all other.
    [CODE]: [transformer, { ...options, presets: ['babel-preset-expo'], plugins: ['dynamic-import-node'] }],
  },
  transformIgnorePatterns: [],
  forceExit: true,
};
