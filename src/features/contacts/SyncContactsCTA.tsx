import { loadedWhenOpened } from '@/ui/foundation/overlays/loadedWhenOpened';
import { useSyncContactsModal } from './prompt/useSyncContactsModal';

const ContactsModalWrapper = loadedWhenOpened(
  async () => (await import('./ContactsModalWrapper')).ContactsModalWrapper,
);

/** Offers, now and then, to find friends among the phone's contacts. It stands last in its screen, which it covers. */
export function SyncContactsCTA({ location }: { location: string }) {
  const { showModal, onClose } = useSyncContactsModal(location);
  return showModal && <ContactsModalWrapper isOpen onClose={onClose} />;
}
