import { pluralize } from '@/domain/text';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

type Contact = { name: string; url: string };

export function AccountProfileMutualContacts({ mutualContacts = [] }: { mutualContacts?: Contact[] }) {
  const [first, ...others] = mutualContacts;
  if (!first) return null;
  return (
    <Paragraph variants={['xs', 'grey']}>
      <ProfileLink {...first} />
      {` ${others.length ? `and ${others.length} other ` : ''}mutual ${pluralize('contact', others.length)}`}
    </Paragraph>
  );
}

function ProfileLink({ name, url }: Contact) {
  const navigateToAccountProfile = useNavigateToAccountProfile();
  return (
    <Paragraph role="link" variants="xs" onPress={() => navigateToAccountProfile({ url })}>
      {name}
    </Paragraph>
  );
}
