import { type AccountAuth, getAuthFromStore, identify, type PinAuth, type SessionAuth, storeAuth } from './authStorage';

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
  /** Counts sign-ins and sign-outs, to tell a late answer to an earlier session from one to this. */
  generation: number;
  /** True while the session is being logged out. */
  isEnding: boolean;
};

// The session lives outside React, because a request must carry the one of the moment when it leaves.
let session: Session = { auth: null, isLoading: true, generation: 0, isEnding: false };
const listeners = new Set<() => void>();

export const getSession = () => session;

export function subscribeToSession(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function updateSession(fields: Partial<Session>) {
  session = { ...session, ...fields };
  for (const listener of listeners) listener();
}

/** Signs in, or out with null. */
export function setAuth(auth: SessionAuth | null) {
  updateSession({ auth, generation: session.generation + 1, isEnding: false });
  if (!auth) return;
  storeAuth(auth);
  identify(auth);
}

/** Takes up the token that came with the answer to a request of `sender`, if that session still stands. */
export function renewToken(sender: Session, token: string) {
  const { auth, generation, isEnding } = session;
  if (!auth || isEnding || generation !== sender.generation) return;
  const renewed = { ...auth, token };
  updateSession({ auth: renewed });
  storeAuth(renewed);
}

let loading: Promise<void> | undefined;

/** Reads the stored session, once in each run of the app. */
export function loadSession() {
  loading ??= getAuthFromStore().then((auth) => {
    // Whoever has signed in meanwhile stays.
    if (session.generation > 0 || !auth) return updateSession({ isLoading: false });
    updateSession({ auth, isLoading: false });
    identify(auth);
  });
  return loading;
}
