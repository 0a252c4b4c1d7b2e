process.env.TZ = 'UTC'; // the device's zone in every test, wherever it runs

const preset = require('jest-expo/jest-preset');

// Packages that ship untranspiled ES modules, beside those that jest-expo already knows.
const esm = [
  '@rn-primitives',
  '@animatereactnative',
  '@gorhom',
  '@rudderstack',
  '@shopify/flash-list',
  '@statsig',
  '@stripe',
  'd3-path',
  'd3-shape',
  'lucide-react-native',
  'mixpanel-react-native',
  'reanimated-color-picker',
  'uniwind',
  'uuid',
];

const [babelJest, babelOptions] = preset.transform['\\.[jt]sx?$'];
const toCommonJs = [babelJest, { ...babelOptions, plugins: ['@babel/plugin-transform-dynamic-import'] }];

const [first, ...rest] = preset.transformIgnorePatterns;
module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,server,gallery}/**/*.test.ts?(x)'],
  resolver: './test/resolver.js',
  moduleNameMapper: { '\\.css$': '<rootDir>/test/empty.js', '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['./test/setup.js'],
  setupFilesAfterEnv: ['./test/patience.js'],
  transform: { ...preset.transform, '\\.[jt]sx?$': toCommonJs, '\\.mjs$': toCommonJs },
  transformIgnorePatterns: [first.replace('(?!', `(?!(${esm.join('|')})/|`), ...rest],
  testTimeout: 120_000, // a wait in vain ends before it, and tells what was missing
};
