import type { InvitableContact } from '@/features/follows/SocialProfile';
import { useInviteContact } from '@/features/follows/useInviteContact';
import { ContactRow } from './ContactRow';
import { SearchableContacts } from './SearchableContacts';

/** The contacts who have no account. */
export function InviteList({ contacts }: { contacts: InvitableContact[] }) {
  const { invite } = useInviteContact();
  return (
    <SearchableContacts
      people={contacts}
      keyOf={({ name }, index) => `${name}-${index}`}
      renderPerson={(person) => <InviteListItem {...person} onInvite={() => invite(person.contact)} />}
    />
  );
}

const InviteListItem = ({ name, contact, onInvite }: InvitableContact & { onInvite: () => void }) => (
  <ContactRow name={name} detail={contact.phone || contact.email} buttonText="Invite" onPress={onInvite} />
);
