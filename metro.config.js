const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');
module.exports = withUniwindConfig(getDefaultConfig(__dirname), {
  cssEntryFile: './src/ui/foundation/tokens/global.css',
  dtsFile: './src/ui/foundation/tokens/uniwind-types.d.ts',
});
