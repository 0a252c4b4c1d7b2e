import type * as Sentry from '@sentry/react-native';
import { withSentry } from '@/platform/vendors/sentry';
import { isBetaApp } from '@/services/environment';
import { sentryFilters } from './sentryFilters';

type Context = Parameters<typeof Sentry.captureException>[1];
type StartOptions = { dsn: string; environment: string };

let isStarted = false;

/** Starts the crash reporter. Without an address to report to there is none, and every call here does nothing. */
export function mount({ sentry }: { sentry?: StartOptions }) {
  if (!sentry?.dsn) return;
  isStarted = true;
  callSentry((library) =>
    library.init({
      dsn: sentry.dsn,
      environment: sentry.environment,
      debug: false,
      tracesSampleRate: isBetaApp ? 1 : 0.1,
      integrations: [library.reactNativeTracingIntegration()],
      enableAutoSessionTracking: true,
      ...sentryFilters,
    }),
  );
}

/** Never throws: a report must not be the reason why something fails. */
export function callSentry(use: (library: typeof Sentry) => void) {
  if (!isStarted) return;
  try {
    withSentry(use);
  } catch (error) {
    console.warn('[Sentry] call failed:', error);
  }
}

/** Reports a caught failure. `context` may carry `level`, `tags`, `extra` and `fingerprint`. */
export function captureException(error: unknown, context?: Context) {
  callSentry((library) => library.captureException(error, context));
}

/** Callers also hand over errors where only their text is worth a report. */
export function captureMessage(message: unknown, level: Sentry.SeverityLevel) {
  callSentry((library) => library.captureMessage(String(message), level));
}

export const captureError = (message: unknown) => captureMessage(message, 'error');
export const captureWarning = (message: unknown) => captureMessage(message, 'warning');
export const captureInfo = (message: unknown) => captureMessage(message, 'info');
export const captureLog = (message: unknown) => captureMessage(message, 'log');

/** The same functions as one object, for code that takes them from a hook. */
export const sentryCaptureFunctions = {
  captureException,
  captureMessage,
  captureError,
  captureWarning,
  captureInfo,
  captureLog,
};

export const useSentry = () => sentryCaptureFunctions;
