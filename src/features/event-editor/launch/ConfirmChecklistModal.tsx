/*
 * Asks for a final confirmation before a pending event is launched or saved as a draft. The sheet
 * fetches the event anew and finds out whether payments must be enabled first. Until both are
 * known it shows a spinner, or a failure with a retry. Once pendingEvent is set, the title, the
 * body and the footer's buttons appear together, and a press there goes to onConfirmEvent.
 */
import { useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { ActivityIndicator, View } from 'react-native';
import { dateInZone } from '@/domain/dates/timezones';
import { getAllDatesForSeries } from '@/domain/events/recurrence/dates';
import { pluralize } from '@/domain/text';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import {
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetHeader,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { type PendingEvent, useGetPendingEventForCreateEvent } from '../create/pendingEvent';
import type { Checklist } from '../create/useGenerateChecklistItems';
import type { LaunchChoice } from '../create/useLaunch';
import { ConfirmChecklistModalBody } from './ConfirmChecklistModalBody';
import { ConfirmChecklistModalButtons } from './ConfirmChecklistModalButtons';

interface Props {
  control: EventVisualsControl;
  checklist: Checklist;
  onConfirmEvent: (choice: LaunchChoice) => void;
  isConfirmingPendingEvent: boolean;
  onClose: () => void;
}

/**
 * A series gives the dates of its recurrence, a single event a list with just its start. Both are
 * then converted to the event's own time zone for display.
 */
const getDates = ({ recurrence, startUtc = '', timezone }: PendingEvent) =>
  (recurrence ? getAllDatesForSeries(recurrence, timezone) : [startUtc]).map((date) => dateInZone(date, timezone));

/** What the payout onboarding and its page take. */
const PAYOUT_RIGHTS = ['view_payouts', 'add_bank_account'] as const;

/**
 * The number is left out for a single event: a count of 3 puts "3 " before the noun, a count of 1
 * puts nothing there.
 */
const getTitle = (count: number) => `Ready to launch your ${count > 1 ? `${count} ` : ''}${pluralize('event', count)}?`;

/** Shows what the server holds, which is what would be launched, and asks for the last word. */
export function ConfirmChecklistModal({ control, checklist, onClose, ...confirmation }: Props) {
  const { ref, open } = useBottomSheet();
  // The sheet opens itself on mounting, so a parent shows it by rendering it and takes it away on
  // onClose.
  useEffect(() => open(), [open]);

  // Cached data may be older than the last edit. The query therefore runs on each mount, and
  // isFetchedAfterMount below holds the cached copy back until that run is over.
  const { data, error, refetch, isFetchedAfterMount } = useGetPendingEventForCreateEvent({ refetchOnMount: 'always' });
  const { requiresPaymentsEnabled, mayEnablePayments, isLoading, ...payments } = useGetNeedsPaymentsEnabled(control);
  // The event's own error comes first, and the retry belongs to whichever query failed.
  const failure = error ? { error, onRetry: refetch } : payments.failure;
  // The one gate for the whole sheet. The footer depends on it as well, so nobody can confirm an
  // event that has not been loaded and shown.
  const pendingEvent = isFetchedAfterMount && !failure && !isLoading ? data : undefined;
  const dates = pendingEvent ? getDates(pendingEvent) : [];

  // hasPaymentsEnabled is also true for an event without paid tickets, since it only negates the
  // need for onboarding.
  const launchEventMixpanelParams = {
    ...checklist,
    hasPaymentsEnabled: !requiresPaymentsEnabled,
    isMultiSessionEvent: dates.length > 1,
    numberOfEvents: dates.length,
  };

  return (
    <BottomSheetContent
      ref={ref}
      snapPoints={['85%']}
      onDismiss={onClose}
      footerComponent={(footer) =>
        pendingEvent && (
          <BottomSheetFooter bottomSheetFooterProps={footer} className="pt-3 pb-2">
            <ConfirmChecklistModalButtons
              {...{ requiresPaymentsEnabled, mayEnablePayments, launchEventMixpanelParams }}
              {...confirmation}
            />
            <DoubleTapGuard />
          </BottomSheetFooter>
        )
      }
    >
      <BottomSheetHeader className="border-b-0">
        <Text role="heading" className="shrink font-sans-bold text-xl">
          {pendingEvent ? getTitle(dates.length) : failure ? '' : 'Loading...'}
        </Text>
      </BottomSheetHeader>
      {pendingEvent ? (
        <ConfirmChecklistModalBody {...{ pendingEvent, dates, requiresPaymentsEnabled, mayEnablePayments }} />
      ) : failure ? (
        <LoadFailure {...failure} />
      ) : (
        <View className="flex-1 items-center justify-center">
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
    </BottomSheetContent>
  );
}

/**
 * Whether the event sells tickets for an organization that can't take payments yet, and whether this person may change
 * that. Unknown while it loads and after a failure: nobody who can sell is sent to the payout onboarding.
 */
function useGetNeedsPaymentsEnabled(control: EventVisualsControl) {
  // Without a groupId the organization is not queried, and the empty string only satisfies the
  // type.
  const { groupId } = useCreateEventSearchParams();
  const group = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const rights = useCheckPermissions(PAYOUT_RIGHTS, groupId, undefined, GATE_FRESHNESS);
  const tickets = useWatch({ control, name: 'tickets' });
  // An empty list counts as free, but tickets that are not there at all count as paid, so the
  // payment check is not skipped for want of data.
  const hasPaidTicket = tickets?.some(({ price }) => price > 0) ?? true;
  // While the organization loads, a paid event reads as requiring payments. Callers must look at
  // isLoading and failure before they trust that value. Rights that are not known count as
  // granted, and a failed organization query matters only when there is a paid ticket.
  return {
    requiresPaymentsEnabled: hasPaidTicket && !group.data?.group.canAcceptPayments,
    mayEnablePayments: rights.hasPermission || !rights.isKnown,
    // The rights of somebody who has just made the organization are on their way.
    isLoading: group.isLoading || (rights.isFetching && !rights.hasPermission),
    failure: hasPaidTicket ? failureOf(group) : undefined,
  };
}
