import { Info } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useNavigateToAccount } from '@/shell/navigation/go/people';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Tells the owner that others see less than they do, and leads to where that is chosen. */
export function AccountProfilePrivacyBanner({ isMe, permissions }: Pick<AccountPublicProfile, 'isMe' | 'permissions'>) {
  const { navigateToAccountSettings } = useNavigateToAccount();
  if (!isMe || (permissions.isPublicProfile && permissions.showGoingToEvents)) return null;
  return (
    <Pressable role="link" onPress={navigateToAccountSettings} style={styles.row}>
      <Info size={16} color={Colors.white} />
      <Paragraph variants={['xs', 'italic']}>Only you can see events you've attended</Paragraph>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
});
