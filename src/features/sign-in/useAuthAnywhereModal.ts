import { createContext, useContext } from 'react';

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

export const AuthAnywhereModalContext = createContext<AuthAnywhereModal | null>(null);

export function useAuthAnywhereModal() {
  const modal = useContext(AuthAnywhereModalContext);
  if (!modal) throw new Error('useAuthAnywhereModal has to be used within <AuthAnywhereModalContext.Provider>');
  return modal;
}
