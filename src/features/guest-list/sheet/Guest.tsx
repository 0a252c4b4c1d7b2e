import { StyleSheet, View } from 'react-native';
import type { GuestlistEntry } from '@/features/event-data/useGetEventAttendees';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { AccountProfileLikeButton } from './AccountProfileLikeButton';

interface GuestProps {
  guest: GuestlistEntry;
  diameter: number;
  isMe: boolean;
  canOpenProfile: boolean;
}

/** One face of the guest list, with a heart for everybody but the viewer. */
export function Guest({ guest, diameter, isMe, canOpenProfile }: GuestProps) {
  const { attendeeFirstName, attendeeLastName, attendeeAvi, likedByViewer, eventId, accountProfile } = guest;
  const { accountId, vexoVerified } = accountProfile;
  const { trackEvent } = useMixpanel();
  const navigateToAccountProfile = useNavigateToAccountProfile();

  const openProfile = () => {
    navigateToAccountProfile({ id: accountId, guestlistEventId: eventId });
    trackEvent({
      eventName: 'Mobile-  Guestlist User Profile Click-  Event Page Guestlist Modal',
      mixpanelEventParams: { guestId: accountId },
    });
  };

  // The heart stands beside the face, not in it: a screen reader reaches nothing inside a button.
  return (
    <View style={styles.guest}>
      <PressableScaled
        role="link"
        aria-label={`${attendeeFirstName} ${attendeeLastName}`}
        scaleTo={0.85}
        disabled={!canOpenProfile}
        onPress={openProfile}
      >
        <AccountAvi
          dimensions={toDesignPixels(diameter)}
          verifiedIconDimensions={diameter / 4}
          aviUri={attendeeAvi}
          isVexoVerified={vexoVerified}
          accountInitials={attendeeFirstName.charAt(0) + attendeeLastName.charAt(0)}
          // The seal of a verified guest leaves the heart its place.
          actionButton={!isMe && <View />}
        />
      </PressableScaled>
      {!isMe && (
        <View style={styles.heart}>
          <AccountProfileLikeButton
            accountId={accountId}
            eventId={eventId}
            isMe={false}
            size={35}
            initialIsLiked={likedByViewer}
          />
        </View>
      )}
    </View>
  );
}

/** Turns a size of this device back into the design's, for controls that normalise theirs by themselves. */
const toDesignPixels = (size: number) => (size * size) / normalize(size);

const styles = StyleSheet.create({
  guest: { margin: Spacing.M / 2, alignSelf: 'center' },
  heart: { position: 'absolute', right: 0, bottom: -5 },
});
