const fs = require('node:fs');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');
const splitByUse = require('./tools/bundler/splitByUse');

const config = withUniwindConfig(getDefaultConfig(__dirname), {
  cssEntryFile: './src/ui/foundation/tokens/global.css',
  // Committed, though generated: the type check needs it and may run before anything was bundled.
  dtsFile: './src/ui/foundation/tokens/uniwind-types.d.ts',
});

// Babel writes the build settings into the browser's code, and the cache would keep those of an earlier build.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

/** A file of a library, or how its name begins. What an update has moved would be left as it is, without a word. */
function inLibrary(...parts) {
  const file = path.join(...parts);
  const { dir, base } = path.parse(path.join(__dirname, 'node_modules', file));
  const isThere = fs.existsSync(dir) && fs.readdirSync(dir).some((name) => name.startsWith(base));
  if (!isThere) throw new Error(`metro.config.js names a file that its library no longer has: ${file}`);
  return file;
}

// Each size is what a browser would load more before home shows, packed, on top of 830 KB: an export without the line
// against one with it.
const replacements = [
  // The browser's `findNodeHandle` only throws, and the accessible primitives call it on every opening.
  [
    inLibrary('react-native-web', 'dist', 'exports', 'findNodeHandle', 'index.js'),
    path.join(__dirname, 'src/platform/views/findNodeHandle.web.ts'),
  ],
  // 29 KB. Uniwind brings a library of thirty colour spaces, for the two in which a browser answers.
  [
    inLibrary('uniwind', 'dist', 'module', 'core', 'web', 'webUtils.js'),
    path.join(__dirname, 'src/platform/views/cssValues.web.ts'),
  ],
  // 5 KB, and a tenth of the work as explore opens: the picture library's own view has each picture laid out anew.
  [inLibrary('expo-image', 'src', 'ExpoImage.web.tsx'), path.join(__dirname, 'src/platform/media/ExpoImage.web.tsx')],
  // 40 KB. Zod brings its messages in fifty languages; we write ours in English.
  [
    inLibrary('zod', 'v4', 'locales', 'index.js'),
    path.join(path.dirname(require.resolve('zod/package.json')), 'v4/locales/en.js'),
  ],
];
// 820 KB. The app's own table of routes, which loads a screen's code when it is first opened. The gallery keeps the
// router's.
if (!process.env.VEXO_ROUTES)
  replacements.push([inLibrary('expo-router', '_ctx.web.js'), path.join(__dirname, 'src/start/routes.web.ts')]);
const unused = [
  // 13 KB. The gesture library's earlier code for browsers, which it keeps for those who ask for it.
  inLibrary('react-native-gesture-handler', 'lib', 'module', 'web_hammer'),
  // 16 KB. What tRPC's client brings for servers, streams and web sockets. Ours only asks over HTTP, one call at a time.
  inLibrary('@trpc', 'server', 'dist', 'initTRPC-'),
  inLibrary('@trpc', 'server', 'dist', 'resolveResponse-'),
  inLibrary('@trpc', 'client', 'dist', 'wsLink-'),
];
// 9 KB. The animation library compares its version with its helper's, in development only.
const unusedInExports = [inLibrary('react-native-reanimated', 'scripts', 'validate-worklets-version')];

// 530 KB. The exported browser app loads the code that a screen needs, and none of the other screens'.
config.serializer.customSerializer = splitByUse(config.serializer.customSerializer);
const expoImport = inLibrary('expo', 'src', 'async-require', 'asyncRequireModule.ts');
const ourImport = path.join(__dirname, 'src/platform/device/importPieces.web.ts');

// An import of ours that Babel has moved passes for a `require`, and would get a package's other build. With
// `export const Form = FormProvider` the forms came with a second React Hook Form, whose contexts are its own. Only
// Babel's helpers are really required.
const isOurImport = ({ originModulePath }, name) =>
  !originModulePath.includes('node_modules') && !name.startsWith('@babel/');

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const found = resolveRequest(
    isOurImport(context, name) ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );
  const isIn = (files) => files.some((file) => found.filePath?.includes(file));
  if (isIn(unused) || (!context.dev && isIn(unusedInExports))) return { type: 'empty' };
  if (platform === 'web' && !context.dev && found.filePath?.endsWith(expoImport))
    return { ...found, filePath: ourImport };
  const replacement = replacements.find(([file]) => found.filePath?.endsWith(file));
  return replacement ? { ...found, filePath: replacement[1] } : found;
};

// The browser's code reader and animation player come with the app, not from somebody else's servers.
config.resolver.assetExts.push('wasm');

// 16 KB, and a tenth of what runs before home shows: modules run when they are first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
