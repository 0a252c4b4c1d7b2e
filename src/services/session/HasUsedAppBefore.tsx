import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { alert } from '@/platform/dialogs/alert';
import { useMainRoute } from '../navigation/useMainRoute';
import { useSafeRouter } from '../navigation/useSafeRouter';
import { captureException } from '../telemetry/sentry';
import { useHasUsedAppBefore } from './useHasUsedAppBefore';

type HasUsedAppBefore = {
  hasUsedAppBefore: boolean;
  setHasUsedAppBefore: () => Promise<void>;
  resetHasUsedAppBefore: () => void;
  shouldRenderYourWorldIsWaitingOverlay: boolean;
  setShouldRenderYourWorldIsWaitingOverlay: (shouldRender: boolean) => void;
  isOnboardingSkipped: boolean;
  setIsOnboardingSkipped: (isSkipped: boolean) => void;
};

export const HasUsedAppBeforeContext = createContext<HasUsedAppBefore | null>(null);

/** Knows whether this device has been through onboarding. Draws nothing until it does. */
export function HasUsedAppBeforeContextProvider({ children }: PropsWithChildren) {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const device = useHasUsedAppBefore();
  const [hasUsedAppBefore, setHeldFlag] = useState<boolean>();
  const [shouldRenderYourWorldIsWaitingOverlay, setShouldRenderYourWorldIsWaitingOverlay] = useState(false);
  const [isOnboardingSkipped, setIsOnboardingSkipped] = useState(false);

  useEffect(() => {
    device.checkHasUsedAppBefore().then(setHeldFlag);
  }, [device]);

  async function setHasUsedAppBefore() {
    await device.setHasUsedAppBefore();
    setHeldFlag(true);
  }

  async function reset() {
    await device.resetHasUsedAppBefore();
    setHeldFlag(false);
    router.replace(mainRoute);
  }

  function resetHasUsedAppBefore() {
    alert(
      'Reset App Onboarding',
      'Are you sure you want to reset the app onboarding? You will need to close out the app to see the changes. For anything requiring app permissions you will need to uninstall and reinstall the app.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Reset', onPress: () => void reset().catch(captureException) },
      ],
    );
  }

  if (hasUsedAppBefore === undefined) return null;
  return (
    <HasUsedAppBeforeContext
      value={{
        hasUsedAppBefore,
        setHasUsedAppBefore,
        resetHasUsedAppBefore,
        shouldRenderYourWorldIsWaitingOverlay,
        setShouldRenderYourWorldIsWaitingOverlay,
        isOnboardingSkipped,
        setIsOnboardingSkipped,
      }}
    >
      {children}
    </HasUsedAppBeforeContext>
  );
}

export function useHasUsedAppBeforeContext() {
  const context = useContext(HasUsedAppBeforeContext);
  if (!context) {
    throw new Error('useHasUsedAppBeforeContext must be used within <HasUsedAppBeforeContextProvider/>');
  }
  return context;
}
