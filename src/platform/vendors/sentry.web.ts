import type * as Sentry from '@sentry/react-native';
import { type ComponentType, Fragment } from 'react';

let library: Promise<typeof Sentry> | undefined;

/** Sentry is heavy, so it comes after the first screen; what is asked of it before then waits in order. */
export function withSentry(use: (sentry: typeof Sentry) => void) {
  library ??= idle().then(() => import('@sentry/react-native'));
  library.then(use).catch((error) => console.warn('[Sentry] unavailable:', error));
}

function idle() {
  return new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'undefined') setTimeout(resolve, 2000);
    else requestIdleCallback(() => resolve());
  });
}

export const wrapRoot = <Props extends object>(Root: ComponentType<Props>) => Root;
export const TouchBoundary = Fragment;
