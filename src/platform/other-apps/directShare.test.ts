const mockSettings = { metaAppId: '' };
jest.mock('../device/settings', () => ({ settings: mockSettings }));
jest.mock('react-native-share', () => ({ isPackageInstalled: async () => ({ isInstalled: true }) }));

const apps = ['instagram', 'facebook', 'snapchat'] as const;

test.each([
  ['ios', 'without', ['snapchat']],
  ['ios', 'with', apps],
  ['android', 'without', ['instagram', 'snapchat']],
  ['android', 'with', apps],
] as const)('on %s, a build %s an id of Meta hands pictures only to apps that take them', async (os, id, taking) => {
  mockSettings.metaAppId = id === 'with' ? '1234' : '';
  jest.resetModules();
  const { Linking, Platform } = require('react-native') as typeof import('react-native');
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { takesPictures } = require('./directShare') as typeof import('./directShare');
  const answers = await Promise.all(apps.map(takesPictures));
  expect(apps.filter((_, app) => answers[app])).toEqual(taking);
});
