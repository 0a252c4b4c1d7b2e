import { useEffect, useEffectEvent, useState } from 'react';
import { readPhoneNumber } from '@/domain/phone';
import { useContactsPermission } from '@/features/contacts/useContactsPermission';
import { type PickedContact, pickContact } from '@/platform/device/contactPicker';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { formatPhoneNumberWithCountryCode } from '@/ui/controls/phone/formatPhoneNumberWithCountryCode';
import { getHomeCountry } from '@/ui/controls/phone/phoneCountries';
import { useToast } from '@/ui/foundation/overlays/Toast';

interface Options {
  orderId: string;
  /** The one that was picked, if any. */
  country?: string;
}

/** Takes the recipient's number from the address book. */
export function useRecipientContactPicker(
  setPhoneNumber: (phoneNumber: string) => void,
  { orderId, country = getHomeCountry() }: Options,
) {
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();
  const { permissionStatus, openContactPicker } = useContactPicker((contact) => {
    void trackEvent({ eventName: 'Mobile-  Add Recipient ContactPicker SelectContact-  Ticket Transfer' });
    const number = contact && findPhoneNumber(contact);
    if (!contact) setPhoneNumber('');
    else if (number) setPhoneNumber(readWhole(number, country));
    else showToast({ type: 'error', title: 'No phone number found' });
  });

  return {
    openContactPicker() {
      const hasPermission = permissionStatus !== 'denied';
      if (hasPermission) void openContactPicker();
      else showToast({ type: 'error', title: 'Please allow access to your contacts in settings' });
      void trackEvent({
        eventName: 'Mobile-  Add Recipient ContactPicker Open-  Ticket Transfer',
        mixpanelEventParams: { hasPermission, orderId },
      });
    },
  };
}

/** Calls back for each new contact, and at the start without one. */
function useContactPicker(onContact: (contact: PickedContact | null) => void) {
  const { permissionStatus, requestContactsPermission } = useContactsPermission();
  const [selectedContact, setSelectedContact] = useState<PickedContact | null>(null);
  const tell = useEffectEvent(onContact);
  useEffect(() => tell(selectedContact), [selectedContact]);

  async function openContactPicker() {
    const isAllowed = permissionStatus === 'granted' || (await requestContactsPermission()).granted;
    // A picker that doesn't open changes nothing: the number can still be typed.
    if (isAllowed) await pickContact().then(setSelectedContact, () => {});
  }
  return { openContactPicker, permissionStatus };
}

/** Unlike one that is being typed, the number is whole. A "00" begins a code of its own, whatever the country dials. */
function readWhole(number: string, country: string) {
  const text = number.replace(/^00/, '+');
  return readPhoneNumber(text, country) ?? formatPhoneNumberWithCountryCode(text, country);
}

/** The last primary number, or else the first. */
function findPhoneNumber({ phoneNumbers = [] }: PickedContact) {
  const primary = phoneNumbers.filter(({ number, isPrimary }) => number && isPrimary).pop();
  return (primary ?? phoneNumbers[0])?.number;
}
