import { ExternalLink } from 'lucide-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetUrl, getBaseUrl } from '@/domain/origins';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { getFormattedEnvironment } from '@/services/environment';
import { useSession } from '@/services/session/SessionContext';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { openWebsite } from '@/shell/sharing/openLinks';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AffiliationCard } from './AffiliationCard';
import { useFetchAffiliations, useOwnSharecutEligibility } from './sharecutEarnings';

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
          onPress={() => tryToOpen(openWebsite(webUrl))}
        >
          {hasntCompletedStripeOnboard ? 'Connect Card' : 'Payouts'}
        </LegacyButton>
      </View>
      {failure && <LoadFailure {...failure} />}
      {eligibility.data && <AccountSharecutDashboard hasntCompletedStripeOnboard={hasntCompletedStripeOnboard} />}
    </View>
  );
}

const MOSTLY_IN_VIEW = { itemVisiblePercentThreshold: 50 };

function AccountSharecutDashboard({ hasntCompletedStripeOnboard }: { hasntCompletedStripeOnboard: boolean }) {
  const affiliations = useFetchAffiliations();
  useRefetchOnReturn(affiliations.refetch);
  const [topIndex, setTopIndex] = useState(0);

  if (affiliations.isPending) return <Paragraph>Loading...</Paragraph>;
  return (
    <VexoList
      data={affiliations.data}
      failure={failureOf(affiliations, { retryText: 'Retry' })}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <AffiliationCard
          affiliation={item}
          hasntCompletedStripeOnboard={hasntCompletedStripeOnboard}
          // Only the card on top answers a screenshot, which is to open one share sheet.
          sharesOnScreenshot={index === topIndex}
        />
      )}
      viewabilityConfig={MOSTLY_IN_VIEW}
      onViewableItemsChanged={({ viewableItems }) => setTopIndex(viewableItems[0]?.index ?? 0)}
      gap={Spacing.XL}
      refresh={affiliations.refetch}
    />
  );
}

/** Asks anew whenever the screen comes to the front: also from the browser, where a card gets connected. */
function useRefetchOnReturn(refetch: (options: { cancelRefetch: boolean }) => unknown, enabled = true) {
  const isDue = useIsAppActiveAndFocused() && enabled;
  useEffect(() => {
    if (isDue) refetch({ cancelRefetch: false });
  }, [isDue, refetch]);
}

/** A page of the web dashboard, behind the web site's own sign-in. The site reads the path as it stands behind "r". */
const useGetWebUrl = (path: string) => `${getBaseUrl(3000, getFormattedEnvironment())}/login?r=${path}`;

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: Spacing['5XL'], paddingBottom: Spacing.XXL, paddingHorizontal: Spacing.S },
  banner: { height: 30, aspectRatio: 5, alignSelf: 'flex-end', marginVertical: Spacing.XL },
  payouts: { gap: Spacing.L, marginBottom: Spacing.XXL },
});
