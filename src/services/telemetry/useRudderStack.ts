import { settings } from '@/platform/device/settings';
import { rudderStack } from '@/platform/vendors/rudderStack';
import { captureError } from './sentry';

const { rudderStackWriteKey, rudderStackDataPlaneUrl } = settings;

/** Null without its build settings, in the sandbox client and in the browser. */
export const rudderStackClient = rudderStackWriteKey && rudderStackDataPlaneUrl ? rudderStack : null;

async function initializeRudderStack() {
  try {
    await rudderStackClient?.setup(rudderStackWriteKey, {
      dataPlaneUrl: rudderStackDataPlaneUrl,
      trackAppLifecycleEvents: true,
    });
  } catch (error) {
    captureError(error);
  }
}

/** The id by which all analytics know this device before and between sign-ins. */
export async function getAnonymousId() {
  const context = await rudderStackClient?.getRudderContext();
  return (context?.traits?.anonymousId as string | undefined) || undefined;
}

const rudderStackAccess = {
  rudderStackClient,
  initializeRudderStack: rudderStackClient && initializeRudderStack,
};

export const useRudderStack = () => rudderStackAccess;
