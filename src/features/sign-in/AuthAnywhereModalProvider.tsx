import { type PropsWithChildren, useState } from 'react';
import { getSession } from '@/services/session/session';
import { AuthAnywhereModalContext, type SignInRequest } from './useAuthAnywhereModal';

export function AuthAnywhereModalProvider({ children }: PropsWithChildren) {
  const [request, setRequest] = useState<SignInRequest | null>(null);

  function openAuthAnywhereModal(next: SignInRequest = {}) {
    if (getSession().auth) next.callbacks?.onAuthSuccess?.();
    else setRequest(next);
  }

  return (
    <AuthAnywhereModalContext
      value={{
        callbacks: request?.callbacks,
        presentation: request?.presentation,
        mixpanelProps: request?.mixpanelProps,
        isAuthAnywhereModalOpen: request !== null,
        openAuthAnywhereModal,
        closeAuthAnywhereModal: () => setRequest(null),
      }}
    >
      {children}
    </AuthAnywhereModalContext>
  );
}
