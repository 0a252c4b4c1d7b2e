import { useNavigation } from 'expo-router';
import { CommonActions } from 'expo-router/react-navigation';
import { useEffect, useState } from 'react';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { captureException } from '@/services/telemetry/sentry';
import {
  useNavigateToMultiSessionEventManagementPage,
  useNavigateToOrgDashboard,
} from '@/shell/navigation/go/organizer';
import { useDetermineIfShouldShowAppReviewModal } from '@/shell/review/appReview';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { type LaunchStatus, useConfirmPendingEventForCreateEvent } from './pendingEvent';

export interface LaunchChoice {
  status: LaunchStatus;
  /** Goes on to the first steps of the finance page, not to the event. */
  enablesPayments?: boolean;
}

const REVIEW_DELAY_MS = 5000;

/** A browser's history follows a stack by its length, and takes two changes in one turn for one. The second waits. */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

/** Makes the event real, once, and leads to where it is managed. */
export function useLaunch(pendingEventId: string, onConfirmed: () => void) {
  const confirmPendingEvent = useConfirmPendingEventForCreateEvent(pendingEventId);
  const { showAppStoreModalIfNecessary } = useDetermineIfShouldShowAppReviewModal('created-event');
  const { navigateToFinance, navigateToEventManagementPage } = useNavigateToOrgDashboard();
  const navigateToSeries = useNavigateToMultiSessionEventManagementPage();
  const { run, isRunning } = useOneAtATime();
  const { showToast } = useToast();
  const navigation = useNavigation();
  const [confirmedFor, setConfirmedFor] = useState<string>();
  const dropScreensBeneath = useDropScreensBeneath();
  useOpenGroupOnReturn(confirmedFor);

  const launch = (groupId: string, { status, enablesPayments }: LaunchChoice) =>
    run(async () => {
      const made = confirmedFor ? undefined : await confirmPendingEvent(groupId, status);
      if (!made) return;
      setConfirmedFor(made.groupId);
      showAppStoreModalIfNecessary(REVIEW_DELAY_MS).catch(captureException);
      onConfirmed();
      const tell = () => {
        const title = status === 'live' ? 'Your event is live' : 'Your event has been saved as a draft';
        showToast({ type: 'success', title });
      };
      if (!navigation.isFocused()) return tell();
      await dropScreensBeneath();
      if (enablesPayments) {
        navigateToFinance({ groupId: made.groupId, showGettingStarted: true });
        tell();
      } else if (made.collectionName === 'events')
        navigateToEventManagementPage({ groupId: made.groupId, eventId: made._id, replace: true });
      else navigateToSeries({ groupId: made.groupId, mseId: made._id, from: 'createEvent' });
    });

  return { launch, isConfirming: isRunning, isConfirmed: !!confirmedFor };
}

/** Drops the intro, which has led to an event that now exists: Back ends at the organization's home. */
function useDropScreensBeneath() {
  const navigation = useNavigation();
  return async () => {
    navigation.dispatch((stack) => CommonActions.reset({ ...stack, index: 0, routes: stack.routes.slice(-1) }));
    await nextTurn();
  };
}

/** Leads who comes back to the form, which may lie under the next page, on to the organization's home. */
function useOpenGroupOnReturn(groupId?: string) {
  const navigation = useNavigation();
  const { replace } = useSafeRouter();
  useEffect(() => {
    if (!groupId) return;
    return navigation.addListener('focus', async () => {
      await nextTurn();
      replace({ pathname: '/groups/[groupId]', params: { groupId } });
    });
  }, [navigation, replace, groupId]);
}
