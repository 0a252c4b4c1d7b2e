import { WebViewAuthOverlay } from './login-page/WebViewAuthOverlay';
import { useAuthAnywhereModal } from './useAuthAnywhereModal';

/** The login page that `openAuthAnywhereModal` opens over any screen. */
export function AuthAnywhereModalWrapper() {
  const { isAuthAnywhereModalOpen, closeAuthAnywhereModal, callbacks, presentation } = useAuthAnywhereModal();
  return (
    <WebViewAuthOverlay
      {...presentation}
      onAuthSuccess={callbacks?.onAuthSuccess}
      isOpen={isAuthAnywhereModalOpen}
      onClose={closeAuthAnywhereModal}
    />
  );
}
