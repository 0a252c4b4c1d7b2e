import { useEffect, useEffectEvent } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import {
  WAITLIST_ENTRY_STATUS_OFFERED,
  WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED,
  WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED,
} from '@/domain/waitlist/statuses';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { isRefusal } from '@/services/api/errors';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useWaitlistOfferSearchParams } from '@/shell/navigation/params/orders';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { Fallback } from '@/shell/page/Fallback';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Center } from '@/ui/foundation/layout/stacks';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { Button } from '@/ui/foundation/press/Button';
import { useGetWaitlistEntryById } from './waitlistEntries';

/** Where the link of an offer lands. It hands over to the event's page, where the tickets are claimed. */
export function WaitlistOfferPage() {
  const { waitlistEntryUniqueId } = useWaitlistOfferSearchParams();
  return (
    <RequireAccount>
      <WaitlistScreen waitlistEntryUniqueId={waitlistEntryUniqueId} />
    </RequireAccount>
  );
}

function WaitlistScreen({ waitlistEntryUniqueId }: { waitlistEntryUniqueId: string }) {
  const { trackWaitlistOfferScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackWaitlistOfferScreenView });
  // The link comes because something has changed, so the server is asked for the entry anew.
  const { data, error, isFetching, refetch } = useGetWaitlistEntryById(
    { waitlistEntryId: waitlistEntryUniqueId },
    { refetchOnMount: 'always' },
  );
  const entry = data?.waitlistEntry;
  const { value, isKnown } = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_USER_FACING });
  const isSwitchedOff = isKnown && !value;
  useFeatureFlagFocusListener({ groupId: entry?.groupUniqueId ?? '', eventId: entry?.eventUniqueId ?? '' });

  return (
    <WaitlistOfferPageContent
      waitlistEntry={isSwitchedOff ? undefined : entry}
      isLoading={isFetching}
      failure={error && !isRefusal(error) ? { error, onRetry: refetch } : undefined}
    />
  );
}

interface ContentProps {
  waitlistEntry?: WaitlistEntry;
  isLoading: boolean;
  /** No answer came. An offer lasts only minutes, so it can be asked for again. */
  failure?: LoadFailureProps;
}

/** Who has taken the offer finds the tickets on the event's page too. */
const STATUSES_WITH_OFFER: string[] = [
  WAITLIST_ENTRY_STATUS_OFFERED,
  WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED,
  WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED,
];

function WaitlistOfferPageContent({ waitlistEntry, isLoading, failure }: ContentProps) {
  const offered = waitlistEntry && STATUSES_WITH_OFFER.includes(waitlistEntry.status) ? waitlistEntry : undefined;
  const navigateToEvent = useNavigateToEvent();
  const { safeGoBack } = useSafeGoBack();
  const openEvent = useEffectEvent(() => {
    if (offered)
      navigateToEvent({ url: offered.contextInfo.eventUrl, replace: true, waitlistEntryId: offered.uniqueId });
  });
  const qualifies = !!offered;
  useEffect(() => {
    if (qualifies) openEvent();
  }, [qualifies]);

  if (!qualifies && !isLoading && !failure) return <Fallback />;
  return (
    <VEXOSafeArea style={{ flex: 1 }}>
      <Center className="grow">
        {failure && !qualifies && !isLoading ? <LoadFailure {...failure} /> : <VexoLoader />}
      </Center>
      <Button variant="ghost" size="lg" className="mb-4" onPress={safeGoBack}>
        Cancel
      </Button>
    </VEXOSafeArea>
  );
}
