import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { useSegments } from 'expo-router';
import { type PropsWithChildren, useEffect } from 'react';
import { watchConnection } from '@/platform/device/connection';
import { alert } from '@/platform/dialogs/alert';
import { identityOf } from '../session/authStorage';
import { useSession } from '../session/SessionContext';
import { getSession, subscribeToSession } from '../session/session';
import { forgetAnswers } from './forgetAnswers';
import { queryClient } from './queryClient';
import { trackPath } from './requestHeaders';
import { useLogoutWhenRefused } from './useLogoutWhenRefused';

const REMINDER_MS = 60_000;

export function TrpcQueryClientProvider({ children }: PropsWithChildren) {
  const segments = useSegments();
  const { devApiUrl } = useSession();

  useEffect(() => trackPath(segments), [segments]);
  useEffect(() => watchConnection((isConnected) => onlineManager.setOnline(isConnected)), []);
  useEffect(() => {
    if (!devApiUrl) return;
    const remind = () => alert(`You are using a custom backend url: ${devApiUrl}`);
    const timer = setInterval(remind, REMINDER_MS);
    return () => clearInterval(timer);
  }, [devApiUrl]);
  useForgetAnswersOfOthers();
  useLogoutWhenRefused();

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}

/** Empties the cache when somebody else signs in: they must see no answers that were given to another person. */
function useForgetAnswersOfOthers() {
  useEffect(() => {
    let { auth } = getSession();
    return subscribeToSession(() => {
      const before = auth;
      auth = getSession().auth;
      if (!auth || (before && identityOf(auth) === identityOf(before))) return;
      if (before) forgetAnswers(queryClient);
      else queryClient.invalidateQueries();
    });
  }, []);
}
