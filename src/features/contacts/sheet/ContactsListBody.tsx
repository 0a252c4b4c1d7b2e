import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { Search, SquareUser } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { type InvitableContact, idsToFollow, type SocialProfile } from '@/features/follows/SocialProfile';
import { SocialProfileList } from '@/features/follows/SocialProfileList';
import { useFollowAccount } from '@/features/follows/useFollowAccount';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = { search: string; accounts: SocialProfile[]; contacts: InvitableContact[] };

export function ContactsListBody({ search, accounts, contacts }: Props) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  const { trackEvent } = useMixpanel();
  const trackView = useEffectEvent(() =>
    trackEvent({ eventName: 'Mobile- Accounts In Contacts List Page View - Contact List' }),
  );
  useEffect(() => void trackView(), []);

  return (
    <>
      <SeparatorLine.Default />
      <FollowAll accounts={accounts} />
      <SeparatorLine.Default />
      {accounts.length || contacts.length ? (
        <SocialProfileList.Contacts
          accounts={accounts}
          contacts={contacts}
          search={search}
          renderScrollComponent={renderScrollComponent}
        />
      ) : (
        <AccountsInContactsEmpty search={search} />
      )}
    </>
  );
}

const countContacts = (count: number) => `${count} ${pluralize('Contact', count)}`;

function FollowAll({ accounts }: Pick<Props, 'accounts'>) {
  const { showFailure } = useToast();
  const follow = useFollowAccount({
    onSuccess: () => haptic('success'),
    onError: (error) => showFailure(error, 'Failed to follow account'),
  });
  const accountId = idsToFollow(accounts);

  return (
    <View style={styles.followAll}>
      <View style={styles.texts}>
        <Paragraph role="heading" variants={['small', 'semibold']}>
          Follow All Contacts
        </Paragraph>
        <Paragraph variants={['small', 'grey']}>{`Found ${countContacts(accounts.length)} on Vexo`}</Paragraph>
      </View>
      <TemporarySmallButton
        variant="gold"
        loading={follow.isPending}
        disabled={!accountId.length}
        onPress={() => follow.mutate({ accountId })}
      >
        {follow.isSuccess && !accountId.length ? 'Followed all contacts!' : `Follow ${countContacts(accountId.length)}`}
      </TemporarySmallButton>
    </View>
  );
}

const AccountsInContactsEmpty = ({ search }: Pick<Props, 'search'>) =>
  search ? (
    <ListEmptyPlaceholderCustom
      visual={<Search size={50} color={Colors.grey} />}
      title="No accounts match your search."
      subtitle="We could not find any accounts on Vexo associated with your contacts that match that search."
    />
  ) : (
    <ListEmptyPlaceholderCustom
      visual={<SquareUser size={50} color={Colors.grey} />}
      title="No accounts in your contacts found."
      subtitle="We could not find any accounts on Vexo associated with your contacts."
    />
  );

const styles = StyleSheet.create({
  followAll: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.L,
    paddingHorizontal: Spacing.XL,
  },
  texts: { flexGrow: 1, flexBasis: 150 },
});
