import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { VexoList, type VexoListProps } from '@/ui/foundation/lists/VexoList';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountSocialProfileListItem, BlockedAccountSocialProfileListItem } from './rows/AccountSocialProfileListItem';
import { BaseSocialProfileListItem } from './rows/BaseSocialProfileListItem';
import { ContactProfileListItem } from './rows/ContactProfileListItem';
import { GroupSocialProfileListItem } from './rows/GroupSocialProfileListItem';
import type { InvitableContact, SocialProfile } from './SocialProfile';

function BaseSocialProfileList<Item>({ vexoListProps }: { vexoListProps: VexoListProps<Item> }) {
  return (
    <VexoList
      // These lists stand under a search field.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...vexoListProps}
      gap={Spacing.L}
    />
  );
}

type ListChoices<Item> = Omit<VexoListProps<Item>, 'data' | 'renderItem'>;
type ProfilesProps = { profiles: SocialProfile[] } & ListChoices<SocialProfile>;

const Profiles = ({ Row, profiles, ...list }: ProfilesProps & { Row: ComponentType<{ profile: SocialProfile }> }) => (
  <BaseSocialProfileList
    vexoListProps={{
      ...list,
      data: profiles,
      keyExtractor: ({ _id }) => _id,
      renderItem: ({ item }) => <Row profile={item} />,
    }}
  />
);

const DefaultEmptyComponent = () => <Header variants={['h3', 'grey', 'center']}>None found</Header>;

const AccountSocialProfileList = (list: ProfilesProps) => (
  <Profiles EmptyComponent={<DefaultEmptyComponent />} {...list} Row={SocialProfileListItem.Account} />
);

const BlockedAccountSocialProfileList = (list: ProfilesProps) => (
  <Profiles EmptyComponent={<DefaultEmptyComponent />} {...list} Row={SocialProfileListItem.Account.Blocked} />
);

const GroupSocialProfileList = (list: ProfilesProps) => <Profiles {...list} Row={SocialProfileListItem.Group} />;

type Entry =
  | { type: 'header'; title: string }
  | { type: 'account'; profile: SocialProfile }
  | { type: 'contact'; profile: InvitableContact };

type ContactsProps = { accounts: SocialProfile[]; contacts: InvitableContact[] } & ListChoices<Entry>;

function ContactsSocialProfileList({ accounts, contacts, ...list }: ContactsProps) {
  const data: Entry[] = [
    { type: 'header', title: 'Accounts' },
    ...accounts.map((profile) => ({ type: 'account' as const, profile })),
    { type: 'header', title: 'Contacts' },
    ...contacts.map((profile) => ({ type: 'contact' as const, profile })),
  ];
  return (
    <BaseSocialProfileList
      vexoListProps={{ ...list, data, keyExtractor: keyOf, getItemType: ({ type }) => type, renderItem: drawEntry }}
    />
  );
}

function keyOf(entry: Entry, index: number) {
  if (entry.type === 'header') return entry.title;
  if (entry.type === 'account') return entry.profile._id;
  const { name, contact } = entry.profile;
  // Two contacts may share an address, so their keys have their place too.
  return `${contact.email ?? contact.phone ?? name} ${index}`;
}

function drawEntry({ item }: { item: Entry }) {
  if (item.type === 'account') return <SocialProfileListItem.Account profile={item.profile} />;
  if (item.type === 'contact') return <SocialProfileListItem.Contact profile={item.profile} />;
  return (
    <Paragraph role="heading" variants={['semibold', 'large']} style={styles.title}>
      {item.title}
    </Paragraph>
  );
}

/** Lists of people and organizations. Each also takes the settings of a `VexoList`. */
export const SocialProfileList = {
  Base: BaseSocialProfileList,
  Account: Object.assign(AccountSocialProfileList, { Blocked: BlockedAccountSocialProfileList }),
  Group: GroupSocialProfileList,
  Contacts: ContactsSocialProfileList,
};

/** One row for each kind of profile, with the action that fits it. */
const SocialProfileListItem = {
  Base: BaseSocialProfileListItem,
  Account: Object.assign(AccountSocialProfileListItem, { Blocked: BlockedAccountSocialProfileListItem }),
  Group: GroupSocialProfileListItem,
  Contact: ContactProfileListItem,
};

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.L },
  title: { paddingHorizontal: Spacing.XL },
});
