const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = withUniwindConfig(getDefaultConfig(__dirname), {
  cssEntryFile: './src/ui/foundation/tokens/global.css',
  dtsFile: './src/ui/foundation/tokens/uniwind-types.d.ts',
});

const replacements = [
  // The browser's `findNodeHandle` only throws, and the accessible primitives call it on every opening.
  [
    path.join('react-native-web', 'dist', 'exports', 'findNodeHandle', 'index.js'),
    path.join(__dirname, 'src/platform/findNodeHandle.web.ts'),
  ],
  // Zod brings its messages in fifty languages; we write ours in English.
  [
    path.join('zod', 'v4', 'locales', 'index.js'),
    path.join(path.dirname(require.resolve('zod/package.json')), 'v4/locales/en.js'),
  ],
];
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (...request) => {
  const found = resolveRequest(...request);
  const replacement = replacements.find(([file]) => found.filePath?.endsWith(file));
  return replacement ? { ...found, filePath: replacement[1] } : found;
};

module.exports = config;
