/** Takes the place of react-native-web's own (see metro.config.js): in the browser nothing has a handle. */
export default () => null;
