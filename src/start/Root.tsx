import './startUp';
import '@/ui/foundation/tokens/global.css';
import { Slot } from 'expo-router';
import { AppVersionUpdateModal } from '@/features/app-update/AppVersionUpdateModal';
import { usePrefetchLinkedEvent } from '@/features/event/usePrefetchLinkedEvent';
import { ModalController } from '@/features/opt-ins/ModalController';
import { KeepOrdersOnDevice } from '@/features/orders/KeepOrdersOnDevice';
import { AuthAnywhereModalWrapper } from '@/features/sign-in/AuthAnywhereModalWrapper';
import { OrganizerTOSModal } from '@/features/terms/OrganizerTOSModal';
import { wrapRoot } from '@/platform/vendors/sentry';
import { NavigationReadySignal } from '@/services/navigation/readiness';
import { AlertHost } from '@/ui/foundation/overlays/AlertHost';
import { useCustomEventPageFonts, useDesignKitFonts } from '@/ui/foundation/text/fonts';
import { Providers } from './Providers';
import { useStartEffects } from './useStartEffects';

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
