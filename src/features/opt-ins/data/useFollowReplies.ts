import { useEffect } from 'react';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { happened } from '@/services/api/happened';

/** "START" and "STOP" are sent from another app. */
export function useFollowReplies() {
  useEffect(() => onAppReturns(() => void happened('optInsChanged')), []);
}
