import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { getSession } from '@/services/session/session';

export type SignInRequest = {
  callbacks?: { onAuthSuccess?: () => void };
  presentation?: { title?: string; subtitle?: string };
  mixpanelProps?: { pageTitle: string; mixpanelEventParams: object };
};

type AuthAnywhereModal = SignInRequest & {
  isAuthAnywhereModalOpen: boolean;
  /**
   * Runs `onAuthSuccess` as soon as somebody is signed in: at once, or after the sign-in that this opens. The callers
   * need not look at the session, and their callback must not: it still sees the one before the sign-in.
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
