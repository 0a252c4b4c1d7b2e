module.exports = {
  dependencies: {
    // Its part for iOS can't be linked for the simulators of today's Macs, and iPhones read codes without it.
    'react-native-vision-camera-barcode-scanner': { platforms: { ios: null } },
  },
};
