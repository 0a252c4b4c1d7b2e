import { useState } from 'react';
import { Keyboard } from 'react-native';
import { ContactsModalWrapper } from '@/features/contacts/ContactsModalWrapper';
import { useMixpanel } from '@/services/telemetry/useMixpanel';

/** `contactsSheet` stands last in its page. Each opening draws it anew, and so reads the permission anew. */
export function useContactsSheet({ startsOpen, eventName }: { startsOpen: boolean; eventName: string }) {
  const [isOpen, setOpen] = useState(startsOpen);
  const { trackEvent } = useMixpanel();
  return {
    contactsSheet: isOpen && <ContactsModalWrapper isOpen onClose={() => setOpen(false)} />,
    openContactsModal() {
      Keyboard.dismiss();
      void trackEvent({ eventName });
      setOpen(true);
    },
  };
}
