import './startUp';
import '@/ui/foundation/tokens/global.css';
import { Image } from 'expo-image';
import { Slot } from 'expo-router';
import * as SystemUI from 'expo-system-ui';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { AppVersionUpdateModal } from '@/features/app-update/AppVersionUpdateModal';
import { usePrefetchLinkedEvent } from '@/features/event/usePrefetchLinkedEvent';
import { ModalController } from '@/features/opt-ins/ModalController';
import { KeepOrdersOnDevice } from '@/features/orders/KeepOrdersOnDevice';
import { AuthAnywhereModalWrapper } from '@/features/sign-in/AuthAnywhereModalWrapper';
import { OrganizerTOSModal } from '@/features/terms/OrganizerTOSModal';
import { wrapRoot } from '@/platform/vendors/sentry';
import { NavigationReadySignal } from '@/services/navigation/readiness';
import { endChatWithSession } from '@/services/support/chatSession';
import { captureException, captureWarning } from '@/services/telemetry/sentry';
import { useRudderStack } from '@/services/telemetry/useRudderStack';
import { AlertHost } from '@/ui/foundation/overlays/AlertHost';
import { useCustomEventPageFonts, useDesignKitFonts } from '@/ui/foundation/text/fonts';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Providers } from './Providers';

function App() {
  useStartEffects();
  usePrefetchLinkedEvent();
  useCustomEventPageFonts();
  const { loaded, error } = useDesignKitFonts();
  return (
    <Providers>
      <AuthAnywhereModalWrapper />
      {(loaded || error) && (
        <>
          <ModalController />
          <AppVersionUpdateModal />
          <OrganizerTOSModal />
          <KeepOrdersOnDevice />
          <Slot />
          <NavigationReadySignal />
        </>
      )}
      <AlertHost />
    </Providers>
  );
}

export const Root = wrapRoot(App);

/** What runs once, after the root has mounted. */
function useStartEffects() {
  const { initializeRudderStack } = useRudderStack();
  useEffect(endChatWithSession, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the life of the app
  useEffect(() => {
    initializeRudderStack?.();
    SystemUI.setBackgroundColorAsync(GlobalColors.background);
    const subscription = AppState.addEventListener('memoryWarning', freeMemory);
    // A browser gives no memory warnings, and no subscription.
    return () => subscription?.remove();
  }, []);
}

async function freeMemory() {
  captureWarning('App received memory warning from OS');
  try {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  } catch (error) {
    captureException(error, { tags: { context: 'memory_warning_cache_clear' } });
  }
}
