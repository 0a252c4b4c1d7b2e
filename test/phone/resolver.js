const path = require('node:path');
const resolve = require('react-native-worklets/jest/resolver.js');

const sources = path.join(__dirname, '../../src');

/** As the bundler does: our files get the views that understand class names. */
module.exports = (request, options) =>
  resolve(request === 'react-native' && options.basedir.startsWith(sources) ? 'uniwind/components' : request, options);
