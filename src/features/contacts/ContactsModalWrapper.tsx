import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSession } from '@/services/session/SessionContext';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { useTextScale } from '@/ui/foundation/text/useTextScale';
import { FrostedSheet } from './FrostedSheet';
import { ContactsList } from './sheet/ContactsList';
import { ContactsPermission } from './sheet/ContactsPermission';
import { type ContactsPermissionStatus, useContactsPermission } from './useContactsPermission';

type Props = { isOpen: boolean; onClose: () => void };

/** Asks for the contacts, and then shows who of them is here. */
export function ContactsModalWrapper(sheet: Props) {
  const { permissionStatus, requestContactsPermission, openSettings } = useContactsPermission();
  if (!permissionStatus) return null;
  return (
    <ContactsModal
      {...sheet}
      permissionStatus={permissionStatus}
      onRequestPermission={requestContactsPermission}
      onOpenSettings={openSettings}
    />
  );
}

const PANEL_HEIGHT = 350;

type ModalProps = Props & {
  permissionStatus: ContactsPermissionStatus;
  onRequestPermission: () => void;
  onOpenSettings: () => void;
};

function ContactsModal({ permissionStatus, onRequestPermission, onOpenSettings, ...sheet }: ModalProps) {
  const { auth } = useSession();
  const tabBar = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const { bottom } = useSafeAreaInsets();
  const textScale = useTextScale();
  const showsList = permissionStatus === 'granted' && !!auth;
  return (
    <FrostedSheet {...sheet} height={showsList ? '85%' : PANEL_HEIGHT * textScale + Math.max(tabBar.height, bottom)}>
      {showsList ? (
        <ContactsList />
      ) : (
        <ContactsPermission
          isDenied={permissionStatus === 'denied'}
          onRequestPermission={onRequestPermission}
          onOpenSettings={onOpenSettings}
        />
      )}
    </FrostedSheet>
  );
}
