import { StyleSheet, View } from 'react-native';
import { withUnfollowAlert } from '@/features/follows/withUnfollowAlert';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type ContactImportAccount, useFollowAccount, useUnfollowAccount } from './useAccountsInContacts';

const MIN_FOLLOW_ACTION_BUTTON_WIDTH = 100;

export function AccountInContacts({ account }: { account: ContactImportAccount }) {
  const { _id: accountId, firstName, lastName, username, avi, isVerified, isFollowing } = account;
  const { mutate: follow } = useFollowAccount();
  const { mutate: unfollow } = useUnfollowAccount();
  const name = `${firstName} ${lastName}`.trim();

  return (
    <View style={styles.row}>
      <AccountAvi
        dimensions={40}
        aviUri={avi}
        accountInitials={firstName.charAt(0) + lastName.charAt(0)}
        isVexoVerified={isVerified}
      />
      <View style={styles.names}>
        <Paragraph variants="semibold" numberOfLines={1}>
          {name}
        </Paragraph>
        <Paragraph variants={['small', 'grey']} numberOfLines={1}>{`@${username}`}</Paragraph>
      </View>
      <TemporarySmallButton
        variant={isFollowing ? 'dark' : 'gold'}
        aria-label={`${isFollowing ? 'Following' : 'Follow'} ${name}`}
        style={styles.button}
        onPress={() =>
          isFollowing ? withUnfollowAlert(() => unfollow({ accountId }), name, 'account') : follow({ accountId })
        }
      >
        {isFollowing ? 'Following' : 'Follow'}
      </TemporarySmallButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  names: { flex: 1 },
  button: { minWidth: MIN_FOLLOW_ACTION_BUTTON_WIDTH },
});
