require('./scripts/settings').loadSettings();

const [babelJest, babelOptions] = require('jest-expo/jest-preset').transform['\\.[jt]sx?$'];
const withCompiler = { ...babelOptions, caller: { ...babelOptions.caller, supportsReactCompiler: true } };

/** Screens and models run under the phone's preset; the browser has its own journeys in e2e/. */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/scripts/jest/phoneEnvironment.js',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  // As in the app, the React Compiler works on our own code and on no package.
  transform: { '^(?!.*node_modules).*\\.tsx?$': [babelJest, withCompiler] },
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@backend/(.*)$': '<rootDir>/backend/$1',
    '^d3-(geo|array)$': '<rootDir>/node_modules/d3-$1/dist/d3-$1.js',
  },
  // A busy machine takes longer than the usual five seconds to draw the whole app.
  testTimeout: 120_000,
  // What a worker has loaded stays in its memory, of which eight workers would want more than a machine has.
  workerIdleMemoryLimit: '1.7GB',
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  // These packages ship modules that Node does not read as they are.
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@gorhom|react-redux|@reduxjs|immer|mrz|styled-components|lottie-react-native|@tanstack|@noble|hono|@hono))',
  ],
};
