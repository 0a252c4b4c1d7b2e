import { isBefore } from 'date-fns';
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { isPublicSeries } from '@/domain/events/series';
import { useGetEventAttendees } from '@/features/event-data/useGetEventAttendees';
import type { OpenEvent } from '@/features/event-data/useGetEventByUrl';
import { YouTubePlayer } from '@/features/event-look/YouTubePlayer';
import { EventPageGuestlistPreview } from '@/features/guest-list/EventPageGuestlistPreview';
import { EventSeriesNextEvents } from '@/features/series/EventSeriesNextEvents';
import { useNow } from '@/platform/device/useNow';
import { EventActivityFeedUserFacingFeatureFlag } from '@/ui/controls/FeatureFlagGate';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { cn } from '@/ui/foundation/tokens/cn';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { ActivityFeedSection } from './ActivityFeedSection';
import { EventOverview } from './EventOverview';
import { EventVenueSection } from './EventVenueSection';
import { EventLineupSection } from './lineup/EventLineupSection';
import { EventPageContactOrganizerModal } from './organizer/EventPageContactOrganizerModal';
import { EventPageOrganizerInfo } from './organizer/EventPageOrganizerInfo';
import { EventPageSharecutEnabled } from './sharecut/EventPageSharecutEnabled';
import { useCreateSharecutLink } from './sharecut/useCreateSharecutLink';

interface Props {
  event: OpenEvent;
  /** Absent until the sale list is there. */
  ticketsSold?: number;
  isLoadingTickets: boolean;
  showsGuestlist: boolean;
  openGuestlist: () => void;
  buyTickets: () => void;
  /** Whether the viewer can buy is not known yet. */
  isLoadingPurchase: boolean;
  backgroundColorClassName: string;
}

/** What follows the event's title, in its order. Each section takes its part of the record. */
export function EventPageSections({
  event,
  ticketsSold,
  isLoadingTickets,
  showsGuestlist,
  openGuestlist,
  buyTickets,
  isLoadingPurchase,
  backgroundColorClassName,
}: Props) {
  const { eventData, eventType, groupData, attendeeData, sharecutData } = event;
  const { eventId, youtubeVideoId, description, lineup, location, multiSessionEvent } = eventData;
  const { createSharecutLink, isCreatingSharecutLink } = useCreateSharecutLink(eventId);
  const guests = useGetEventAttendees({ eventId, limit: 4 }, { enabled: eventType.guestlistEnabled });
  const [isContactOpen, setContactOpen] = useState(false);
  const isOver = isBefore(eventData.endUtc, useNow());
  const showsFeed = eventType.enableEventActivity && !!attendeeData?.hasActivityFeedAccess;

  return (
    <>
      <EventActivityFeedUserFacingFeatureFlag>
        {showsFeed && <ActivityFeedSection {...{ event, backgroundColorClassName }} />}
      </EventActivityFeedUserFacingFeatureFlag>
      <EventPageGuestlistPreview
        hideIf={!showsGuestlist}
        attendingCount={attendeeData?.attendingCount ?? 0}
        totalTicketsSold={ticketsSold}
        guests={guests.data?.guestlist}
        isLoading={guests.isPending || isLoadingTickets}
        attendanceDisplayDisabled={eventData.attendanceDisplayDisabled}
        openGuestlist={openGuestlist}
        // The guest list moves up to the feed's card, to which it belongs.
        backgroundColorClassName={cn(backgroundColorClassName, showsFeed && 'mt-[-34px]')}
      />
      {!!sharecutData.publicSharecutOffer && !isOver && (
        <EventPageSharecutEnabled
          cta={sharecutData.sharecutCTAText}
          offer={sharecutData.publicSharecutOffer}
          onPressBuyTickets={buyTickets}
          onPressCreateLink={createSharecutLink}
          isButtonLoading={isCreatingSharecutLink || isLoadingPurchase}
          backgroundColorClassName={backgroundColorClassName}
        />
      )}
      {!!youtubeVideoId && <EventPageYoutubeSection youtubeVideoId={youtubeVideoId} />}
      {!!description && <EventOverview description={description} />}
      {lineup.length > 0 && (
        <EventLineupSection
          lineup={lineup}
          timezone={eventData.timezone}
          performanceCategory={eventData.performanceCategory}
        />
      )}
      {!!location.lat && !!location.lng && <EventVenueSection location={location} address={eventData.venueAddress} />}
      {isPublicSeries(multiSessionEvent) && <EventSeriesNextEvents mse={multiSessionEvent} eventId={eventId} />}
      <EventPageOrganizerInfo
        groupId={groupData.groupId}
        name={groupData.groupName}
        imageUri={groupData.groupImage}
        isVexoVerified={groupData.isVerified}
        instagramUsername={groupData.instagram}
        twitterUsername={groupData.twitter}
        bio={groupData.bio}
        followingGroup={!!attendeeData?.followsGroup}
        onPressContact={() => setContactOpen(true)}
      />
      {isContactOpen && <EventPageContactOrganizerModal eventId={eventId} onClose={() => setContactOpen(false)} />}
    </>
  );
}

function EventPageYoutubeSection({ youtubeVideoId }: { youtubeVideoId: string }) {
  const height = (useDimensions().width / 16) * 9 - 13;
  const isInSight = useIsFocused();
  return <YouTubePlayer videoId={youtubeVideoId} height={height} cornerRadius={BorderRadius.M} isInSight={isInSight} />;
}
