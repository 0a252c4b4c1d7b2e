import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { useSegments } from 'expo-router';
import { type PropsWithChildren, useEffect } from 'react';
import { watchConnection } from '@/platform/device/connection';
import { alert } from '@/platform/dialogs/alert';
import { useSession } from '../session/SessionContext';
import { queryClient } from './queryClient';
import { trackPath } from './requestHeaders';
import { useForgetAnswersOfOthers } from './useForgetAnswersOfOthers';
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
