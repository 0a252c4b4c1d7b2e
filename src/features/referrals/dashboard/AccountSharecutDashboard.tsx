import { useState } from 'react';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AffiliationCard } from './AffiliationCard';
import { useFetchAffiliations } from './useFetchAffiliations';
import { useRefetchOnReturn } from './useRefetchOnReturn';

const MOSTLY_IN_VIEW = { itemVisiblePercentThreshold: 50 };

export function AccountSharecutDashboard({ hasntCompletedStripeOnboard }: { hasntCompletedStripeOnboard: boolean }) {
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
