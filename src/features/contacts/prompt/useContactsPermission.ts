import { useEffect, useState } from 'react';
import { askForContactsPermission, type ContactsPermission, readContactsPermission } from '@/platform/device/contacts';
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
    requestContactsPermission: () => askForContactsPermission().then(setPermission, () => {}),
  };
}
