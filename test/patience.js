// Tests share the machine with the builds: what takes a moment alone can take seconds there.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 30_000 });

// The library's own clean-up first lets timers run, and a late answer would then reach a screen outside of `act`.
afterEach(require('@testing-library/react-native/build/cleanup').cleanupAsync);
