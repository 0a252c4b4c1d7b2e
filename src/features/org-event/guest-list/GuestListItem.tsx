import { StyleSheet, View } from 'react-native';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { SwipeToDelete } from '@/ui/controls/swipe/SwipeToDelete';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { NO_ID_YET, type PrivateGuest } from './guestListCalls';

export const GUEST_LIST_CARD_HEIGHT = normalize(50);

interface Props {
  guest: PrivateGuest;
  deleteHandler: (guest: PrivateGuest) => void;
  toggleCheckedInHandler: (guest: PrivateGuest) => void;
  mixpanelParams?: MixpanelEvent;
  loading?: boolean;
}

export function GuestListItem({ guest, deleteHandler, toggleCheckedInHandler, mixpanelParams, loading }: Props) {
  if (loading) {
    return (
      <View style={styles.card}>
        <HeaderSkeleton variant="h5" />
        <View style={styles.check}>
          <View style={[styles.circle, styles.placeholder]} />
        </View>
      </View>
    );
  }

  const { _id, name, additionalGuests, isCheckedIn } = guest;
  const isUnsaved = _id === NO_ID_YET;
  return (
    // The key keeps a recycled row from bringing an uncovered "Remove" to another guest.
    <SwipeToDelete key={_id} disabled={isUnsaved} deleteHandler={() => deleteHandler(guest)}>
      <View style={styles.card}>
        <Header variants={['h5']} style={styles.name}>
          {additionalGuests ? `${name} +${additionalGuests} Guests` : name}
        </Header>
        <PressableScaled
          role="checkbox"
          aria-label={`Check in ${name}`}
          aria-checked={isCheckedIn}
          disabled={isUnsaved}
          mixpanelParams={mixpanelParams}
          onPress={() => toggleCheckedInHandler(guest)}
          style={styles.check}
        >
          <View style={[styles.circle, isCheckedIn && styles.filled, isUnsaved && styles.waiting]} />
        </PressableScaled>
      </View>
    </SwipeToDelete>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: GUEST_LIST_CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.XL,
    borderRadius: BorderRadius.M,
    backgroundColor: GlobalColors.item,
  },
  name: { maxWidth: '75%', paddingVertical: Spacing.S },
  check: { flex: 1, alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center', paddingRight: Spacing.XL },
  circle: {
    width: Sizing.XL,
    height: Sizing.XL,
    borderRadius: BorderRadius.MAX,
    borderWidth: 2,
    borderColor: Colors.primary,
  },
  filled: { backgroundColor: Colors.primary },
  waiting: { opacity: 0.3 },
  placeholder: { borderWidth: 0, backgroundColor: Colors.grey },
});
