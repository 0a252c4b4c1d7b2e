import { useEffect, useState } from 'react';
import {
  askForContactsPermission,
  type ContactsPermission,
  openContactsSettings,
  readContactsPermission,
} from '@/platform/device/contacts';
import { captureException } from '@/services/telemetry/sentry';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';

export type ContactsPermissionStatus = 'granted' | 'not-asked' | 'denied';

const mapPermissionResponseToStatus = ({ granted, canAskAgain }: ContactsPermission): ContactsPermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'not-asked' : 'denied';

/** Whether the contacts may be read. The status is absent until the device has answered. */
export function useContactsPermission() {
  const [permission, setPermission] = useState<ContactsPermission>();
  const isAppActive = useIsAppActive();

  // biome-ignore lint/correctness/useExhaustiveDependencies: people change it in the phone's settings, and come back
  useEffect(() => {
    readContactsPermission().then(setPermission, () => {});
  }, [isAppActive]);

  return {
    permissionStatus: permission && mapPermissionResponseToStatus(permission),
    /** Resolves with the device's answer. A question that fails counts as one that was not answered. */
    async requestContactsPermission() {
      const answer = await askForContactsPermission().catch((error) => {
        captureException(error);
        return { granted: false, canAskAgain: true };
      });
      setPermission(answer);
      return answer;
    },
    openSettings: () =>
      openContactsSettings()
        .then(readContactsPermission)
        .then(setPermission, () => {}),
  };
}
