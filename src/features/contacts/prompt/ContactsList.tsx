import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { SquareUser } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { pluralize } from '@/shell/text/plural';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { LoadFailure } from '@/ui/foundation/layout/LoadFailure';
import { VexoList } from '@/ui/foundation/layout/VexoList';
import { haptic } from '@/ui/foundation/press/haptics';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountInContacts } from './AccountInContacts';
import { type ContactImportAccount, useAccountsInContacts, useFollowAccount } from './useAccountsInContacts';

/** The people of one's address book who are here, to follow. */
export function ContactsList() {
  const { data, isFetching, refetch } = useAccountsInContacts();
  if (data) return <ContactsListBody accounts={data.accounts} />;
  if (isFetching)
    return <ActivityIndicator size="large" color={Colors.white} aria-label="Loading" style={styles.wait} />;
  return <LoadFailure title="Something went wrong fetching your contacts." retryText="Retry" onRetry={refetch} />;
}

type Props = { accounts: ContactImportAccount[] };

function ContactsListBody({ accounts }: Props) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  const { trackEvent } = useMixpanel();
  const trackView = useEffectEvent(() =>
    trackEvent({ eventName: 'Mobile- Accounts In Contacts List Page View - Contact List' }),
  );
  useEffect(() => void trackView(), []);

  return (
    <VexoList
      renderScrollComponent={renderScrollComponent}
      contentContainerStyle={styles.list}
      gap={Spacing.L}
      data={accounts}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <AccountInContacts account={item} />}
      ListHeaderComponent={accounts.length ? <FollowAll accounts={accounts} /> : null}
      EmptyComponent={
        <ListEmptyPlaceholderCustom
          visual={<SquareUser size={50} color={Colors.grey} />}
          title="No accounts in your contacts found."
          subtitle="We could not find any accounts on Vexo associated with your contacts."
        />
      }
    />
  );
}

const countContacts = (count: number) => `${count} ${pluralize('Contact', count)}`;

function FollowAll({ accounts }: Props) {
  const { mutate: follow } = useFollowAccount();
  const accountId = accounts.flatMap(({ _id, isFollowing }) => (isFollowing ? [] : _id));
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
        disabled={!accountId.length}
        onPress={() => follow({ accountId }, { onSuccess: () => haptic('success') })}
      >
        {accountId.length ? `Follow ${countContacts(accountId.length)}` : 'Followed all contacts!'}
      </TemporarySmallButton>
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { height: 200 },
  list: { paddingHorizontal: Spacing.XL },
  followAll: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingBottom: Spacing.L,
    marginBottom: Spacing.L,
    borderBottomWidth: 1,
    borderColor: Colors.systemGray7,
  },
  texts: { flex: 1 },
});
