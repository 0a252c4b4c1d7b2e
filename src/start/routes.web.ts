import type { ComponentType } from 'react';
import { isRouteOf } from './isRouteOf';
import { loadOnFirstUse } from './loadOnFirstUse';

// The router's table of routes in a browser (see metro.config.js): layouts come with the app, a screen's code when it
// is first opened. The router's own way to do that goes through Suspense, which holds each screen back for 300 ms.
// The screen of the address is fetched while the rest of the app starts.

type RouteModule = { default: ComponentType };

const layouts = require.context('../routes', true, /\/_layout\.tsx$/);
const screens = require.context('../routes', true, /\/(?!_layout)[^/]+\.tsx$/, 'lazy');

const lazyScreens = new Map<string, RouteModule>(
  screens.keys().map((file) => {
    const load = () => screens<Promise<RouteModule>>(file);
    return [file, { default: loadOnFirstUse(load, isRouteOf(location.pathname, file)) }];
  }),
);

export const ctx = Object.assign((file: string) => lazyScreens.get(file) ?? layouts<RouteModule>(file), {
  keys: () => [...layouts.keys(), ...screens.keys()].sort(),
});
