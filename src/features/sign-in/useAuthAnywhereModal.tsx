import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { getSession, isAccountAuth } from '@/services/session/session';

export type SignInRequest = {
  callbacks?: { onAuthSuccess?: () => void };
  presentation?: { title?: string; subtitle?: string };
  mixpanelProps?: { pageTitle: string; mixpanelEventParams: object };
};

type AuthAnywhereModal = SignInRequest & {
  isAuthAnywhereModalOpen: boolean;
  /**
   * Runs `onAuthSuccess` as soon as an account is signed in: at once, or after the sign-in that this opens, also for
   * door staff. The callers need not look at the session, and their callback must not: it still sees the one before.
   */
  openAuthAnywhereModal: (request?: SignInRequest) => void;
  closeAuthAnywhereModal: () => void;
};

const AuthAnywhereModalContext = createContext<AuthAnywhereModal | null>(null);

export function useAuthAnywhereModal() {
  const modal = useContext(AuthAnywhereModalContext);
  if (!modal) throw new Error('useAuthAnywhereModal has to be used within <AuthAnywhereModalContext.Provider>');
  return modal;
}

export function AuthAnywhereModalProvider({ children }: PropsWithChildren) {
  const [request, setRequest] = useState<SignInRequest | null>(null);

  function openAuthAnywhereModal(next: SignInRequest = {}) {
    if (isAccountAuth(getSession().auth)) next.callbacks?.onAuthSuccess?.();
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
