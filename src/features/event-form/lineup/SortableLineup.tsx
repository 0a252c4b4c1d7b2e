import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Sortable from 'react-native-sortables';
import type { EventLineUp } from '@/domain/events/lineupSchema';
import { LineupItem } from '@/features/event-look/LineupItem';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  lineup: EventLineUp[];
  timezone?: string;
  onReorder: (lineup: EventLineUp[]) => void;
  onPressEntry: (entry: EventLineUp) => void;
}

const PICK_UP_AFTER = 500;

/** The grid remembers where it dropped each key, so a key has to go with its entry, not with a place in the list. */
function withKeys(lineup: EventLineUp[]) {
  const contents = lineup.map((entry) => `${entry.name} ${entry.avi}`);
  return lineup.map((entry, index) => {
    const twinsBefore = contents.slice(0, index).filter((content) => content === contents[index]).length;
    return { key: `${contents[index]} ${twinsBefore}`, entry };
  });
}

export function SortableLineup({ lineup, timezone, onReorder, onPressEntry }: Props) {
  const { palette, setScrollEnabled } = useEventVisualsContext();
  useEffect(() => () => setScrollEnabled(true), [setScrollEnabled]);

  return (
    <Sortable.Grid
      columns={2}
      rowGap={Spacing.S}
      columnGap={Spacing.S}
      data={withKeys(lineup)}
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
        onReorder(data.map(({ entry }) => entry));
        setScrollEnabled(true);
      }}
      renderItem={({ item: { entry } }) => (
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
