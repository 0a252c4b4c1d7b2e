import type { ComponentType } from 'react';
import { isRouteOf } from './isRouteOf';
import { loadOnFirstUse } from './loadOnFirstUse';

// The router's table of routes in a browser (see metro.config.js): layouts come with the app, a screen's code when it
// is first opened. The router's own way to do that goes through Suspense, which holds each screen back for 300 ms.
// The screen of the address is fetched while the rest of the app starts.

type RouteModule = { default: ComponentType };

const layouts = require.context('../routes', true, /\/_layout\.tsx$/);
const screens = require.context('../routes', true, /\/(?!_layout)[^/]+\.tsx$/, 'lazy');

const lazyScreens = new Map(
  screens.keys().map((file) => [file, { default: loadOnFirstUse(() => screens<Promise<RouteModule>>(file)) }]),
);
for (const [file, screen] of lazyScreens) if (isRouteOf(location.pathname, file)) screen.default.preload();

// Whoever touches the page will soon open an event, which would be black until its code is there. Who buys there needs
// the receipt even if the network goes away after the payment.
const soonNeeded = ['./(index)/(eventPage)/e/[url]/index.tsx', './(index)/receipt/[receiptId].tsx'];
const fetchSoonNeeded = () => soonNeeded.forEach((file) => void lazyScreens.get(file)?.default.preload());
addEventListener('pointerover', fetchSoonNeeded, { once: true });

export const ctx = Object.assign((file: string) => lazyScreens.get(file) ?? layouts<RouteModule>(file), {
  keys: () => [...layouts.keys(), ...screens.keys()].sort(),
});
