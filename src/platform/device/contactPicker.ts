// The newer interface doesn't tell which of a contact's numbers is the primary one.
import { presentContactPickerAsync } from 'expo-contacts/legacy';

export type PickedContact = { phoneNumbers?: { number?: string; isPrimary?: boolean }[] };

export const hasContactPicker = () => true;

/** Lets the user choose one contact. Null when they choose none. */
export const pickContact = (): Promise<PickedContact | null> => presentContactPickerAsync();
