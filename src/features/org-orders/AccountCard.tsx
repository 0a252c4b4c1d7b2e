import { StyleSheet, View } from 'react-native';
import { fullName } from '@/domain/accounts/fullName';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { showPhoneNumber } from '@/domain/phone';
import { getRegion } from '@/platform/device/locale';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { OrderAndAccountData } from './useGetOrderAndAccountData';

interface Props {
  account: NonNullable<OrderAndAccountData['account']>;
  onPress?: () => void;
  disablePress?: boolean;
  /** Called in place of opening the public profile. */
  onNavigateToProfile?: () => void;
}

/** The buyer of an order. */
export function AccountCard({ account, onPress, disablePress, onNavigateToProfile }: Props) {
  const navigateToAccountProfile = useNavigateToAccountProfile();
  const { _id, email, phone, avi, profile } = account;

  const open = () => {
    onPress?.();
    if (onNavigateToProfile) onNavigateToProfile();
    else navigateToAccountProfile({ id: _id });
  };

  return (
    <PressableScaled role={disablePress ? 'group' : 'button'} disabled={disablePress} onPress={open}>
      <Card
        avi={avi}
        name={fullName(account)}
        isVerified={profile.vexoVerified}
        email={email || 'No email'}
        phone={phone ? showPhoneNumber(phone, getRegion()) : 'No phone'}
      />
    </PressableScaled>
  );
}

export const NoAssociatedAccountCard = () => (
  <Card avi={DEFAULT_ACCOUNT_AVI} name="No Associated Account" email="Email N/A" phone="Phone N/A" />
);

type CardProps = { avi: string; name: string; isVerified?: boolean; email: string; phone: string };

const Card = ({ avi, name, isVerified, email, phone }: CardProps) => (
  <View style={styles.card}>
    <AccountAvi dimensions={64} aviUri={avi} />
    <View style={styles.lines}>
      <View style={styles.heading}>
        <Header variants={['h5']} numberOfLines={2} style={styles.name}>
          {name}
        </Header>
        {isVerified && <VexoVerified width={normalize(16)} />}
      </View>
      <Paragraph variants={['xs', 'whiteWithOpacity']} numberOfLines={2}>
        {email}
      </Paragraph>
      <Paragraph variants={['xs', 'whiteWithOpacity']} numberOfLines={1}>
        {phone}
      </Paragraph>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    padding: Spacing.L,
    borderRadius: 12,
    backgroundColor: GlobalColors.item,
  },
  lines: { flex: 1, gap: Spacing.XS },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1 },
});
