import { createStore } from '@/domain/store';
import {
  type AccountAuth,
  getAuthFromStore,
  identify,
  identityOf,
  type PinAuth,
  type SessionAuth,
  storeAuth,
} from './authStorage';

/** The campaign of the last opened push message. */
export type IterableSession = { campaignId?: number | string; templateId?: number | string };

export const isAccountAuth = (auth: SessionAuth | null): auth is AccountAuth => auth?.type === 'account';
export const isPinAuth = (auth: SessionAuth | null): auth is PinAuth => auth?.type === 'pin';
/** Door staff have a session, but no account. */
export const accountIdOf = (auth: SessionAuth | null) => (isAccountAuth(auth) ? auth.userId : undefined);

export type Session = {
  auth: SessionAuth | null;
  /** True until the stored session has been read. */
  isLoading: boolean;
  iterableSession?: IterableSession;
  devApiUrl?: string;
  /** Counts sign-ins and sign-outs, so that a late answer to an earlier session is recognised. */
  generation: number;
  /** True while the session is being logged out. */
  isEnding: boolean;
};

// The session lives outside React, because a request must carry the one of the moment when it leaves.
const session = createStore<Session>({ auth: null, isLoading: true, generation: 0, isEnding: false });

export const getSession = session.get;
export const subscribeToSession = session.subscribe;
export const updateSession = (fields: Partial<Session>) => session.set({ ...getSession(), ...fields });

/** Signs in, or out with null. */
export function setAuth(auth: SessionAuth | null) {
  updateSession({ auth, generation: getSession().generation + 1, isEnding: false });
  if (!auth) return;
  storeAuth(auth);
  identify(auth);
}

/** Takes up the token that came with the answer to a request of `sender`, if that session still stands. */
export function renewToken(sender: Session, token: string) {
  const { auth, generation, isEnding } = getSession();
  if (!auth || isEnding || generation !== sender.generation) return;
  const renewed = { ...auth, token };
  updateSession({ auth: renewed });
  // In a browser another tab may have signed somebody else in since.
  void getAuthFromStore().then((stored) => {
    const isOwn = stored && identityOf(stored) === identityOf(renewed);
    if (isOwn && getSession().auth === renewed) storeAuth(renewed);
  });
}

let loading: Promise<void> | undefined;

/** Reads the stored session, once in each run of the app. */
export function loadSession() {
  loading ??= getAuthFromStore().then((auth) => {
    // Whoever has signed in meanwhile stays.
    if (getSession().generation > 0 || !auth) return updateSession({ isLoading: false });
    updateSession({ auth, isLoading: false });
    identify(auth);
  });
  return loading;
}
