import { ContactsModalWrapper } from './ContactsModalWrapper';
import { useSyncContactsModal } from './prompt/useSyncContactsModal';

/** Offers, now and then, to find friends among the phone's contacts. It stands last in its screen, which it covers. */
export function SyncContactsCTA({ location }: { location: string }) {
  const { showModal, onClose } = useSyncContactsModal(location);
  return showModal && <ContactsModalWrapper isOpen onClose={onClose} />;
}
