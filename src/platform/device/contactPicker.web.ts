import type { PickedContact } from './contactPicker';

type ContactsManager = { select: (fields: ['tel']) => Promise<{ tel?: string[] }[]> };

// Only some browsers on phones can pick contacts.
const picker = () => (globalThis.navigator as { contacts?: ContactsManager } | undefined)?.contacts;

export const hasContactPicker = () => !!picker();

export async function pickContact(): Promise<PickedContact | null> {
  const [contact] = (await picker()?.select(['tel'])) ?? [];
  return contact ? { phoneNumbers: contact.tel?.map((number) => ({ number })) } : null;
}
