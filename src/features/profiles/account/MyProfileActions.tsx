import { StyleSheet, View } from 'react-native';
import { AccountSharecutButton } from '@/features/referrals/AccountSharecutButton';
import { useNavigateToAccount } from '@/shell/navigation/go/people';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

export function MyProfileActions() {
  const { navigateToAccountSettings } = useNavigateToAccount();
  return (
    <View style={styles.column}>
      <AccountSharecutButton />
      <View style={styles.row}>
        <AccountProfileEdit />
        <LegacyButton variant="dark" pressableStyle={styles.half} onPress={navigateToAccountSettings}>
          Settings
        </LegacyButton>
      </View>
    </View>
  );
}

function AccountProfileEdit() {
  const { navigateToEditProfile } = useNavigateToAccount();
  return (
    <LegacyButton
      variant="dark"
      pressableStyle={styles.half}
      mixpanelParams={{ eventName: 'Mobile-  Edit Profile Clicked-  Profile Page' }}
      onPress={navigateToEditProfile}
    >
      Edit Profile
    </LegacyButton>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.S },
  row: { flexDirection: 'row', gap: Spacing.S },
  half: { flex: 1 },
});
