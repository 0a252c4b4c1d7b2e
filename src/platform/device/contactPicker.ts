// The newer interface of expo-contacts doesn't tell which of a contact's numbers is the primary one.
import { type PhoneNumber, presentContactPickerAsync } from 'expo-contacts/legacy';

export type PickedContact = { phoneNumbers?: Partial<Pick<PhoneNumber, 'number' | 'isPrimary'>>[] };

export const hasContactPicker = () => true;

/** Lets the user choose one contact. Null when they choose none. */
export const pickContact = (): Promise<PickedContact | null> => presentContactPickerAsync();
