import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { type GuestlistEntry, useGetEventAttendees } from '@/features/event-data/useGetEventAttendees';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { haptic } from '@/ui/foundation/press/haptics';
import { skipClick } from '@/ui/foundation/press/skipClick';
import { Avatar } from './Avatar';
import type { Size } from './flyerLayout';

interface Props {
  eventId: string;
  rootSize: Size;
  imageSize: Size;
  accentColor: string;
  /** The card is in view. */
  enabled?: boolean;
  numAvatars?: number;
}

function useTrackPressMixpanelEvent() {
  const { trackEvent } = useMixpanel();
  const track = (eventName: string) => (following: boolean) =>
    void trackEvent({ eventName, mixpanelEventParams: { following } });
  return {
    trackGuestlistBubbleExpandMixpanelEvent: track('Mobile-  Guestlist Bubble-  Explore Page'),
    trackGuestlistBubbleViewProfileMixpanelEvent: track(
      'Mobile-  Guestlist Bubble Profile Click Through-  Explore Page',
    ),
  };
}

/** The first guests float around the flyer, if all of them have a picture. */
export function ExploreEventCardAvatars({ eventId, enabled = false, numAvatars = 4, ...look }: Props) {
  const [wasShown, setWasShown] = useState(enabled);
  if (enabled && !wasShown) setWasShown(true);

  const { data } = useGetEventAttendees({ eventId, limit: numAvatars }, { enabled });
  const { trackGuestlistBubbleExpandMixpanelEvent, trackGuestlistBubbleViewProfileMixpanelEvent } =
    useTrackPressMixpanelEvent();
  const navigateToAccountProfile = useNavigateToAccountProfile();

  function openProfile(attendee: GuestlistEntry) {
    trackGuestlistBubbleViewProfileMixpanelEvent(attendee.isFollowedByViewer);
    haptic('medium');
    skipClick(); // the finger is still down, and would press the profile
    navigateToAccountProfile({ id: attendee.attendeeAccountId, guestlistEventId: attendee.eventId });
  }

  const attendees = data?.guestlist.filter(({ attendeeAvi }) => attendeeAvi !== DEFAULT_ACCOUNT_AVI) ?? [];
  if (!wasShown || attendees.length < numAvatars) return null;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {attendees.map((attendee, index) => (
        <Avatar
          key={attendee.attendeeAccountId}
          {...look}
          attendee={attendee}
          index={index}
          numAvatars={numAvatars}
          onFirstTap={() => trackGuestlistBubbleExpandMixpanelEvent(attendee.isFollowedByViewer)}
          onSecondTap={() => openProfile(attendee)}
        />
      ))}
    </View>
  );
}
