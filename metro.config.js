const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = withUniwindConfig(getDefaultConfig(__dirname), {
  cssEntryFile: './src/ui/foundation/tokens/global.css',
  dtsFile: './src/ui/foundation/tokens/uniwind-types.d.ts',
});

// The browser's `findNodeHandle` only throws, and the accessible primitives call it on every opening.
const throwing = path.join('react-native-web', 'dist', 'exports', 'findNodeHandle', 'index.js');
const quiet = path.join(__dirname, 'src/platform/findNodeHandle.web.ts');
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (...request) => {
  const found = resolveRequest(...request);
  return found.filePath?.endsWith(throwing) ? { ...found, filePath: quiet } : found;
};

module.exports = config;
