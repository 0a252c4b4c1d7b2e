/*
 * Checks that the build's address is matched to an environment by exact string equality, so the
 * production origin with a trailing slash already counts as development.
 */
import { settings } from '@/platform/device/settings';
import { getFormattedEnvironment } from './environment';

jest.mock('@/platform/device/settings', () => ({
  settings: { productionOrigin: 'https://vexo.example', stagingOrigin: 'https://staging.vexo.example' },
}));

test.each([
  ['https://vexo.example', 'production'],
  ['https://staging.vexo.example', 'staging'],
  ['https://vexo.example/', 'development'],
  ['', 'development'],
])('a build for %p is for %s', (apiUrl, environment) => {
  settings.apiUrl = apiUrl;
  expect(getFormattedEnvironment()).toBe(environment);
});
