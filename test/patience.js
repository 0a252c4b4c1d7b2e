// Tests share the machine with the builds: what takes a moment alone can take seconds there.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 10_000 });
