import { useMemo } from 'react';
import { useCountdown } from '@/features/event-look/useCountdown';

/** The time left to take up an offer: none without one. */
export function useOfferCountdown(expiresAt?: string | null) {
  // The countdown starts anew with each other number, so this one may not change with every draw.
  const initialSeconds = useMemo(
    // biome-ignore lint/plugin: its first second, from which a countdown goes on by the clock
    () => (expiresAt ? Math.max(0, Math.floor((Date.parse(expiresAt) - Date.now()) / 1000)) : 0),
    [expiresAt],
  );
  return useCountdown({ initialSeconds });
}
