import { useEffect } from 'react';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { happened } from '@/services/api/happened';

/** People send "START" and "STOP" from another app, so a return to this one reads the answers anew. */
export function useFollowReplies() {
  useEffect(() => onAppReturns(() => void happened('optInsChanged')), []);
}
