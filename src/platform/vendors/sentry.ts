import * as Sentry from '@sentry/react-native';
import type { ComponentType, PropsWithChildren } from 'react';

/** Hands over the crash reporter's library: on phones at once, in the browser as soon as it is there. */
export function withSentry(use: (sentry: typeof Sentry) => void) {
  use(Sentry);
}

export const wrapRoot: (Root: ComponentType) => ComponentType = Sentry.wrap;
/** Records touches, so that a report tells what was pressed before it. */
export const TouchBoundary: ComponentType<PropsWithChildren> = Sentry.TouchEventBoundary;
