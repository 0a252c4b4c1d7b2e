process.env.TZ = 'UTC'; // the device's zone in every test, wherever it runs

const fs = require('node:fs');
const path = require('node:path');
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
  'lucide-react-native',
  'mixpanel-react-native',
  'uniwind',
  'uuid',
];

// What exists only on a phone: tests use the same stand-ins as the browser.
const standIns = Object.fromEntries(
  fs
    .readdirSync(path.join(__dirname, 'src/platform'))
    .filter((file) => /\.web\.tsx?$/.test(file))
    .map((file) => file.replace(/\.web\.tsx?$/, ''))
    .map((name) => [`^@/platform/${name}$`, `<rootDir>/src/platform/${name}.web`]),
);

const [babelJest, babelOptions] = preset.transform['\\.[jt]sx?$'];
const toCommonJs = [babelJest, { ...babelOptions, plugins: ['@babel/plugin-transform-dynamic-import'] }];

const [first, ...rest] = preset.transformIgnorePatterns;
module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,server,gallery}/**/*.test.ts?(x)'],
  resolver: 'react-native-worklets/jest/resolver.js',
  moduleNameMapper: { '\\.css$': '<rootDir>/test/empty.js', ...standIns, '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['./test/setup.js'],
  transform: { ...preset.transform, '\\.[jt]sx?$': toCommonJs, '\\.mjs$': toCommonJs },
  transformIgnorePatterns: [first.replace('(?!', `(?!(${esm.join('|')})/|`), ...rest],
  testTimeout: 30000,
};
