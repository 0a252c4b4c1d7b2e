/*
 * Fills the confirmation sheet in one of three ways: a list of dates for a series, a flyer card
 * for a single event, or a notice that payouts must be set up first. The notice takes precedence
 * over both others. It changes its wording with the person's rights, because only some members can
 * do the onboarding themselves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { DATE_FORMAT, MultiSessionList } from '@/features/series-editor/MultiSessionList';
import { useAspectRatio } from '@/ui/foundation/media/useAspectRatio';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useSheetEndSpace } from '@/ui/foundation/sheets/useSheetLayout';
import { Text } from '@/ui/foundation/text/Text';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { PendingEvent } from '../create/pendingEvent';

interface Props {
  pendingEvent: PendingEvent;
  /** The event's dates, in its own time zone. */
  dates: Date[];
  /**
   * Decides between the notice and the preview. With it set, even a series shows no dates.
   */
  requiresPaymentsEnabled: boolean;
  /**
   * Read only when payments are required.
   */
  mayEnablePayments: boolean;
}

export function ConfirmChecklistModalBody({ pendingEvent, dates, requiresPaymentsEnabled, mayEnablePayments }: Props) {
  // Used by the list's branch alone, whose plain view needs its own room at the end of the sheet.
  const paddingBottom = useSheetEndSpace();
  // The list scrolls by itself, so it stands in no scroll view.
  if (dates.length > 1 && !requiresPaymentsEnabled) {
    return (
      <View className="flex-1 gap-4 px-4 pt-2" style={{ paddingBottom }}>
        <Explanation />
        <MultiSessionList dates={dates} template={pendingEvent} />
      </View>
    );
  }
  // Reached by single events and by whatever still requires payments. The card takes dates[0], so
  // the caller must pass at least one date.
  return (
    <BottomSheetScrollView>
      <View className="-mt-2 gap-4 px-4">
        <Explanation />
        {requiresPaymentsEnabled ? (
          <View className="rounded-lg border border-border p-6">
            <Text className="text-center">
              {mayEnablePayments
                ? 'You must complete a short onboarding before you can start selling tickets.'
                : 'An owner of your organization must complete a short onboarding before you can start selling tickets.'}
            </Text>
          </View>
        ) : (
          <FlyerCard pendingEvent={pendingEvent} start={dates[0]} />
        )}
      </View>
    </BottomSheetScrollView>
  );
}

const Explanation = () => (
  <Text variant="muted">
    This will launch events on the following dates. You can update event info individually or in bulk later, in the
    visual editor.
  </Text>
);

/**
 * The lowest ratio of width to height that a card may have.
 */
const NARROWEST_CARD = 1.2;

/**
 * The start has already been converted to the event's zone, so it is formatted without naming one.
 * The zone's identifier is made readable below it: "America/New_York" becomes "America, New York".
 */
function FlyerCard({
  pendingEvent: { flyer = '', name, timezone },
  start,
}: {
  pendingEvent: PendingEvent;
  start: Date;
}) {
  // Keeps a tall flyer from filling the sheet. A ratio of 0.8 is raised to 1.2, and the cover fit
  // crops the picture, while a wide one of 1.9 stays as it is.
  const aspectRatio = Math.max(useAspectRatio({ img: flyer }).aspectRatio, NARROWEST_CARD);
  return (
    <VexoImage.Background source={{ uri: flyer }} contentFit="cover" style={[styles.card, { aspectRatio }]}>
      <LinearGradient
        colors={[Colors.opacityZero, toRGBA(Colors.black, 0.8), toRGBA(Colors.black, 0.9)]}
        locations={[0.15, 0.55, 1]}
        style={styles.shade}
      >
        <Text numberOfLines={2} className="text-center font-sans-bold text-white text-xl">
          {name}
        </Text>
        <Text className="text-center text-white opacity-80">{formatDate(start, DATE_FORMAT)}</Text>
        <Text className="text-center text-sm text-white opacity-50">
          {timezone.replaceAll('_', ' ').replaceAll('/', ', ')}
        </Text>
      </LinearGradient>
    </VexoImage.Background>
  );
}

/**
 * The card needs overflow hidden so that the picture and the gradient are clipped to its round
 * corners. The shade fills the card and pushes its text to the bottom, where the gradient is
 * darkest.
 */
const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: BorderRadius.L, overflow: 'hidden' },
  shade: { flex: 1, justifyContent: 'flex-end', gap: Spacing.XXS, padding: Spacing.L },
});
