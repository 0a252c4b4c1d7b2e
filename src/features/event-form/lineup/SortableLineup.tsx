import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Sortable from 'react-native-sortables';
import type { LineupAct } from '@/domain/events/lineupChanges';
import { LineupItem } from '@/features/event-look/LineupItem';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  lineup: LineupAct[];
  timezone?: string;
  onReorder: (lineup: LineupAct[]) => void;
  onPressEntry: (entry: LineupAct) => void;
}

const PICK_UP_AFTER = 500;

export function SortableLineup({ lineup, timezone, onReorder, onPressEntry }: Props) {
  const { palette, setScrollEnabled } = useEventVisualsContext();
  useEffect(() => () => setScrollEnabled(true), [setScrollEnabled]);

  return (
    <Sortable.Grid
      columns={2}
      rowGap={Spacing.S}
      columnGap={Spacing.S}
      data={lineup}
      dragActivationDelay={PICK_UP_AFTER}
      enableActiveItemSnap={false}
      itemEntering={null}
      itemExiting={null}
      onDragStart={() => {
        haptic('light');
        setScrollEnabled(false);
      }}
      // `onDragEnd` also comes for a drag that is cancelled, so the page always scrolls again.
      onDragEnd={({ data }) => {
        onReorder(data);
        setScrollEnabled(true);
      }}
      renderItem={({ item: entry }) => (
        <EventVisualsInputBorder style={styles.card}>
          <LineupItem lineupItem={entry} timezone={timezone} palette={palette} descriptionLines={2} />
          {/* A browser would drag the picture itself and cancel our drag, so the button covers the card. */}
          <Pressable
            role="button"
            aria-label={`Edit ${entry.name}`}
            onPress={() => onPressEntry(entry)}
            // The empty long press keeps a card that was picked up from opening when it is let go.
            delayLongPress={PICK_UP_AFTER - 50}
            onLongPress={() => {}}
            style={StyleSheet.absoluteFill}
          />
        </EventVisualsInputBorder>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 230,
    flexDirection: 'column',
    justifyContent: 'flex-start',
    padding: Spacing.S,
    borderRadius: SECTION_RADIUS,
    gap: Spacing.XS,
    overflow: 'hidden',
  },
});
