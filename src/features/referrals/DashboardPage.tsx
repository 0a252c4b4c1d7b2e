import { ExternalLink } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { assetUrl } from '@/domain/origins';
import { useSession } from '@/services/session/SessionContext';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { openWebsite } from '@/shell/sharing/openLinks';
import { failureOf, LoadFailure } from '@/ui/foundation/layout/LoadFailure';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountSharecutDashboard } from './dashboard/AccountSharecutDashboard';
import { useGetWebUrl } from './dashboard/useGetWebUrl';
import { useRefetchOnReturn } from './dashboard/useRefetchOnReturn';
import { useOwnSharecutEligibility } from './useOwnSharecutEligibility';

/** A person's Sharecut links. Cards and payouts are a matter of the web site. */
export function DashboardPage() {
  const eligibility = useOwnSharecutEligibility();
  useRefetchOnReturn(eligibility.refetch, useSession().isAccountSession);
  const webUrl = useGetWebUrl('/dashboard/sharecut');
  const hasntCompletedStripeOnboard = !!eligibility.data && !eligibility.data.payoutsEnabled;
  const failure = failureOf(eligibility, { retryText: 'Retry' });

  return (
    <View style={styles.page}>
      <NativeHeader headerTransparent />
      <VexoImage
        source={{ uri: assetUrl('/b2/sharecut.png') }}
        accessibilityLabel="Sharecut"
        contentFit="contain"
        style={styles.banner}
      />
      <View style={styles.payouts}>
        {hasntCompletedStripeOnboard && (
          <Paragraph variants={['center', 'error']}>You need to connect a debit card to receive sharecuts!</Paragraph>
        )}
        <LegacyButton
          withHaptic
          icon={<ExternalLink size={16} color={Colors.black} />}
          onPress={() => void openWebsite(webUrl).catch(() => {})}
        >
          {hasntCompletedStripeOnboard ? 'Connect Card' : 'Payouts'}
        </LegacyButton>
      </View>
      {failure && <LoadFailure {...failure} />}
      {eligibility.data && <AccountSharecutDashboard hasntCompletedStripeOnboard={hasntCompletedStripeOnboard} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: Spacing['5XL'], paddingBottom: Spacing.XXL, paddingHorizontal: Spacing.S },
  banner: { height: 30, aspectRatio: 5, alignSelf: 'flex-end', marginVertical: Spacing.XL },
  payouts: { gap: Spacing.L, marginBottom: Spacing.XXL },
});
