import type { ComponentType } from 'react';
import { loadOnFirstUse } from './loadOnFirstUse';

// The router's table of routes in a browser (see metro.config.js): layouts come with the app, a screen's code when it
// is first opened. The router's own way to do that goes through Suspense, which holds each screen back for 300 ms.

type RouteModule = { default: ComponentType };

const layouts = require.context('../routes', true, /\/_layout\.tsx$/);
const screens = require.context('../routes', true, /\/(?!_layout)[^/]+\.tsx$/, 'lazy');

const lazyScreens = new Map<string, RouteModule>(
  screens.keys().map((file) => [file, { default: loadOnFirstUse(() => screens<Promise<RouteModule>>(file)) }]),
);

export const ctx = Object.assign((file: string) => lazyScreens.get(file) ?? layouts<RouteModule>(file), {
  keys: () => [...layouts.keys(), ...screens.keys()].sort(),
});
