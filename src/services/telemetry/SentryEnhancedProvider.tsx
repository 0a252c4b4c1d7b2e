import type { PropsWithChildren } from 'react';
import { useEnhancedSentryUser } from './useEnhancedSentryUser';

export function SentryEnhancedProvider({ children }: PropsWithChildren) {
  useEnhancedSentryUser();
  return children;
}
