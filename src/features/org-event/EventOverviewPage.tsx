/*
 * Puts together the page from which one event is run, for organizers and for door staff.
 * `useEventOverview` supplies the event and what is derived from it, `useDoorSalesAccess` the
 * state of sales at the door, and the blocks below get their share as props. Permission is settled
 * in layers: a forbidden event replaces the page, single blocks are wrapped in their own checks,
 * and a ticket scanner session loses the back button and the status banner. A failed load replaces
 * only the facts about the event, so the ways to the door's work stay within reach.
 */
import { StyleSheet, View } from 'react-native';
import { EventTicketsScannedProgressBar } from '@/features/org-look/EventCardProgressBar';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { ProhibitForTicketScanner, RequirePermissions } from '@/features/permissions/RequirePermissions';
import { TapToPayFeatureFlag } from '@/features/tap-to-pay/TapToPayFeatureFlag';
import { TapToPaySetupBanner } from '@/features/tap-to-pay/TapToPaySetupBanner';
import { useDoorSalesAccess } from '@/features/tap-to-pay/useDoorSalesAccess';
import { useSession } from '@/services/session/SessionContext';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { buildEventUrl } from '@/shell/sharing/links';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventMetrics } from './overview/EventMetrics';
import { EventOverviewHeader } from './overview/EventOverviewHeader';
import { OrganizerButtonLayout } from './overview/OrganizerButtonLayout';
import { StatusBanner } from './overview/StatusBanner';
import { TicketScannerButtonLayout } from './overview/TicketScannerButtonLayout';
import { useEventOverview } from './overview/useEventOverview';

/** Where one event is run from. It is also the home of its door staff. */
export function EventOverviewPage() {
  const { groupId, eventId } = useEventGroupSearchParams();
  // True when the door is signed in and not a person with an account.
  const { isTicketScannerSession } = useSession();
  // It reads the event, too. Below the overview, which asks for that anew, it would ask a second time.
  const doorSalesAccess = useDoorSalesAccess({ groupId, eventId });
  const { eventQuery, group, name, flyer, isDraft, isFree, ...overview } = useEventOverview({ groupId, eventId });
  // Undefined until the event has come, so whatever is read from it below needs a fallback or a
  // check.
  const event = eventQuery.data;
  const failure = failureOf(eventQuery, { compact: true });

  // Stands below all the hooks, as React needs them to run in the same order on every draw.
  if (isForbidden(eventQuery.error)) return <NoPermissionPage />;

  // The header waits until both name and flyer are known. The test is against `undefined`, so a
  // flyer that is null or an empty text ends the skeleton too. The metrics are given as a
  // function, so that they are made only when the permission check calls it. Tickets count as 0
  // until the event is there.
  const facts = (
    <>
      {name !== undefined && flyer !== undefined ? (
        <EventOverviewHeader name={name} flyer={flyer} startDate={overview.startDate} />
      ) : (
        <EventOverviewHeader.Skeleton />
      )}
      <RequirePermissions usePathParams requiredPermissions={['view_sales_analytics']}>
        {() => (
          <EventMetrics
            event={event}
            isDraftEvent={isDraft}
            isFreeEvent={isFree}
            isEventLoading={eventQuery.isLoading}
          />
        )}
      </RequirePermissions>
      <EventTicketsScannedProgressBar
        totalTickets={event?.totalTickets ?? 0}
        scannedTickets={event?.scannedTickets ?? 0}
      />
      <PermissionsFailure />
    </>
  );

  // The list has no rows; all the blocks sit in its header, which gives the page the scrolling and
  // refreshing of a list. A group that is not yet known is passed as "loading", which keeps it
  // apart from one that is known. The organizer's buttons need the event for its address, whereas
  // the scanner's buttons are drawn without it and so survive a failed load.
  return (
    <Page
      headerTitle="Event Overview"
      hideBackButton={isTicketScannerSession}
      rightIcon={event?.role && <RightHeaderButtons eventUrl={event.url} hostTrackingLinkValue={overview.hostLink} />}
    >
      <PageList
        renderItem={null}
        refresh={overview.refresh}
        ListHeaderComponent={
          <View style={styles.blocks}>
            <TapToPayFeatureFlag group={group ?? 'loading'}>
              <TapToPaySetupBanner {...doorSalesAccess.eventState} />
            </TapToPayFeatureFlag>
            {!isTicketScannerSession && (
              <StatusBanner
                needsPayments={overview.needsPayments}
                isDraft={isDraft}
                isInProgress={overview.isInProgress}
                groupId={groupId}
                eventId={eventId}
              />
            )}
            {failure ? <LoadFailure {...failure} /> : facts}
            {event && <OrganizerButtonLayout eventUrl={event.url} doorSalesAccess={doorSalesAccess} />}
            <TicketScannerButtonLayout doorSalesAccess={doorSalesAccess} />
          </View>
        }
      />
    </Page>
  );
}

/** A host shares the link that counts for them. */
const RightHeaderButtons = ({
  eventUrl,
  hostTrackingLinkValue,
}: {
  /**
   * May be empty, and then there is no share button, as there would be no page to link to.
   */
  eventUrl: string;
  /**
   * Left out when the viewer has no link of their own; the address is then built without one.
   */
  hostTrackingLinkValue?: string;
}) => (
  <ProhibitForTicketScanner>
    {!!eventUrl && (
      <ShareButton size={20} url={buildEventUrl({ eventUrl, trackingLink: hostTrackingLinkValue }).href} />
    )}
  </ProhibitForTicketScanner>
);

const styles = StyleSheet.create({ blocks: { gap: Spacing.XXL, padding: Spacing.L } });
