const fs = require('node:fs');

/** Compiles the class names for each phone as the bundler would, and takes the result where it hands it on. */
module.exports = async () => {
  const nextStep = require(require('expo/metro-config').unstable_transformerPath);
  const { transformer, transformerPath } = require('../../metro.config.js');
  fs.mkdirSync('dist', { recursive: true });
  for (const platform of ['android', 'ios']) {
    nextStep.transform = async (_config, _root, _file, code) => {
      fs.writeFileSync(`dist/styles.${platform}.js`, code);
      return { output: [{ data: {} }] };
    };
    const entry = transformer.uniwind.cssEntryFile;
    await require(transformerPath).transform(transformer, process.cwd(), entry, Buffer.from(''), {
      platform,
      type: 'module',
    });
  }
};
