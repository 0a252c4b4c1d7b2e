import { useState } from 'react';
import { Time } from '@/domain/dates/Time';
import { useCardReader } from '@/platform/payments/cardReader';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** `progress` runs from 0 to 1. */
export type ReaderUpdate = { estimatedTime?: string; progress: number; complete: boolean; error?: string };

/** An update is due a day early, so that it doesn't have to run in the middle of a night. */
export const IsPastRequiredTime = (requiredAt: string, now: number) =>
  now + new Time('1 days').toMilliseconds() >= Date.parse(requiredAt);

/** Installs the reader's updates when they are due, and follows every installation. */
export function useStripeTerminalSoftwareUpdate() {
  const { showToast } = useToast();
  const [readerUpdate, setUpdate] = useState<ReaderUpdate>();

  const reader = useCardReader({
    async onDidReportAvailableUpdate({ requiredAt }) {
      if (!requiredAt || !IsPastRequiredTime(requiredAt, Date.now())) return;
      const { error } = await reader.installAvailableUpdate().catch((error: Error) => ({ error }));
      if (error) showToast({ type: 'error', title: 'Error installing software update', subtitle: error.message });
    },
    onDidStartInstallingUpdate: ({ estimatedUpdateTime }) =>
      setUpdate({ estimatedTime: estimatedUpdateTime, progress: 0, complete: false }),
    onDidReportReaderSoftwareUpdateProgress: (progress) =>
      setUpdate((update) => ({ estimatedTime: update?.estimatedTime, progress, complete: false })),
    onDidFinishInstallingUpdate: (_update, error) =>
      setUpdate((update) => ({ ...update, progress: 1, complete: true, error: error?.message })),
  });

  return { readerUpdate, clearReaderUpdate: () => setUpdate(undefined) };
}
