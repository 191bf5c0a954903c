const preset = require('jest-expo/ios/jest-preset');

// Packages that ship modules only, which jest has to compile.
const modulePackages = [
  '@noble',
  'dom-serializer',
  'domelementtype',
  'domhandler',
  'domutils',
  'entities',
  'htmlparser2',
  'ix',
  'path-to-regexp',
  'react-redux',
  'redux',
];

const sources = '\\.[jt]sx?$';
const [compiler, options] = preset.transform[sources];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/ios',
  roots: ['src', 'framework', 'platform'].map((folder) => `<rootDir>/${folder}`),
  testMatch: ['**/*.test.{ts,tsx}'],
  passWithNoTests: false,
  setupFiles: ['engine', 'phone', 'screen'].map((part) => `<rootDir>/platform/jest-${part}.ts`),
  // A cold start beside other work takes long.
  testTimeout: 60_000,
  // What one test has called is no other's.
  clearMocks: true,
  transform: {
    ...preset.transform,
    // Screens are imported when they are first shown, which jest can't do by itself.
    [sources]: [compiler, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }],
  },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modulePackages.join('|')}|`),
  ),
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // The browsers' builds get no answers in a test.
    '^axios$': require.resolve('axios/dist/node/axios.cjs'),
    '^algoliasearch/lite$': require.resolve('algoliasearch/lite'),
  },
};
