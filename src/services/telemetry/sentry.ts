import type { captureException as report, SeverityLevel } from '@sentry/react-native';
import { withSentry } from '@/platform/sentry';
import { settings } from '@/platform/settings';

type Context = Parameters<typeof report>[1];

/** Runs `use` with the crash reporter's library, if this build has one. Never throws. */
function whenConfigured(use: Parameters<typeof withSentry>[0]) {
  if (!settings.sentryDsn) return;
  try {
    withSentry(use);
  } catch (error) {
    console.warn('[Sentry] call failed:', error);
  }
}

/** Reports a caught failure. `context` may carry `level`, `tags`, `extra` and `fingerprint`. */
export function captureException(error: unknown, context?: Context) {
  whenConfigured((sentry) => sentry.captureException(error, context));
}

export function captureMessage(message: unknown, level: SeverityLevel) {
  whenConfigured((sentry) => sentry.captureMessage(String(message), level));
}

export const captureError = (message: unknown) => captureMessage(message, 'error');
export const captureWarning = (message: unknown) => captureMessage(message, 'warning');
export const captureInfo = (message: unknown) => captureMessage(message, 'info');
export const captureLog = (message: unknown) => captureMessage(message, 'log');

export const sentryCaptureFunctions = {
  captureException,
  captureMessage,
  captureError,
  captureWarning,
  captureInfo,
  captureLog,
};

export const useSentry = () => sentryCaptureFunctions;
