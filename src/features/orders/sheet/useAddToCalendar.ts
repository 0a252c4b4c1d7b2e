import { useState } from 'react';
import type { CalendarEntry } from '@/domain/links/calendars';
import { saveToCalendar } from '@/platform/other-apps/calendar';
import { type ToastOptions, useToast } from '@/ui/foundation/overlays/Toast';

const toasts: Partial<Record<Awaited<ReturnType<typeof saveToCalendar>>, ToastOptions>> = {
  saved: { type: 'success', title: 'Event added to calendar' },
  refused: { type: 'info', title: 'Please enable calendar permissions in your settings' },
};

/** `addToCalendar` says itself how it went, and never fails. */
export function useAddToCalendar() {
  const [isLoading, setIsLoading] = useState(false);
  const { showToast } = useToast();

  async function addToCalendar(entry: CalendarEntry) {
    setIsLoading(true);
    try {
      const toast = toasts[await saveToCalendar(entry)];
      if (toast) showToast(toast);
    } catch (error) {
      console.error('[useAddToCalendar]', error);
      showToast({ type: 'error', title: 'Something went wrong, please try again' });
    }
    setIsLoading(false);
  }
  return { addToCalendar, isLoading };
}
