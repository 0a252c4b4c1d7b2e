const path = require('node:path');
const resolve = require('react-native-worklets/jest/resolver.js');

const platform = path.join(__dirname, '../src/platform/');

/**
 * What exists only on a phone: tests use the same stand-ins as the browser. They are found here and not listed in the
 * settings, because jest compiles everything anew whenever its settings change.
 */
module.exports = (request, options) => {
  if (request.startsWith(platform)) {
    try {
      return resolve(`${request}.web`, options);
    } catch {} // the same file serves phones and browsers
  }
  return resolve(request, options);
};
