// The phone's side: the real files of platform/, the React Compiler and compiled class names, as Android and as iOS.
const path = require('node:path');
const base = require('../../jest.config.js');

const rootDir = path.join(__dirname, '../..');

function project(platform) {
  const preset = require(`jest-expo/${platform}/jest-preset`);
  const [babelJest, { caller }] = preset.transform['\\.[jt]sx?$'];
  const compile = [
    babelJest,
    { caller: { ...caller, supportsReactCompiler: true }, plugins: ['@babel/plugin-transform-dynamic-import'] },
  ];
  return {
    displayName: platform,
    rootDir,
    preset: `jest-expo/${platform}`,
    testMatch: ['<rootDir>/test/phone/*.test.tsx'],
    resolver: '<rootDir>/test/phone/resolver.js',
    moduleNameMapper: { 'global\\.css$': `<rootDir>/dist/styles.${platform}.js`, '^@/(.*)$': '<rootDir>/src/$1' },
    setupFiles: [...base.setupFiles, '<rootDir>/test/phone/native.js'],
    setupFilesAfterEnv: base.setupFilesAfterEnv,
    transform: { ...preset.transform, '\\.[jt]sx?$': compile, '\\.mjs$': compile },
    transformIgnorePatterns: base.transformIgnorePatterns,
  };
}

module.exports = {
  rootDir,
  projects: ['android', 'ios'].map(project),
  globalSetup: '<rootDir>/test/phone/compileStyles.js',
  testTimeout: 300_000, // the first test of a file compiles the whole app
};
