import { isRouteOf } from './isRouteOf';

test.each([
  ['/e/neon-harbour', './(index)/(eventPage)/e/[url]/index.tsx', true],
  ['/g/harbour-nights/', './(index)/(profiles)/g/[identifier].tsx', true],
  ['/', './(index)/index.tsx', true],
  ['/home', './[...unmatched].tsx', false],
  ['/e/neon-harbour', './(index)/(eventPage)/e/[url]/activity-feed/index.tsx', false],
  ['/e/neon-harbour', './(index)/(eventPage)/f/[url]/index.tsx', false],
])('%s and %s: %s', (pathname, file, fits) => expect(isRouteOf(pathname, file)).toBe(fits));
