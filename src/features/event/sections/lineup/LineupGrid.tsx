import { StyleSheet, View } from 'react-native';
import type { EventLineUp } from '@/domain/events/lineupSchema';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { LineupItem } from '@/features/event-look/LineupItem';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  lineup: EventLineUp[];
  timezone: string;
  palette: EventPagePalette;
  onPressLineupItem: (lineupItem: EventLineUp) => void;
}

/** Two acts to a row; a last one without a partner has the row to itself. */
export function LineupGrid({ lineup, ...look }: Props) {
  const rowStarts = [...lineup.keys()].filter((index) => index % 2 === 0);
  return (
    <View style={styles.grid}>
      {rowStarts.map((start) => (
        <LineupRow key={start} lineupRow={lineup.slice(start, start + 2)} {...look} />
      ))}
    </View>
  );
}

const LineupRow = ({ lineupRow: [first, second], ...look }: Omit<Props, 'lineup'> & { lineupRow: EventLineUp[] }) => (
  <View style={styles.row}>
    <View style={styles.cell}>
      <LineupItem lineupItem={first} {...look} />
    </View>
    {second && (
      <View style={[styles.cell, styles.secondCell]}>
        <LineupItem lineupItem={second} {...look} />
      </View>
    )}
  </View>
);

const line = { borderColor: Colors.palettes.brand[800] };
const HAIRLINE = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  grid: { ...line, borderTopWidth: HAIRLINE, marginTop: Spacing.L },
  row: { ...line, borderBottomWidth: HAIRLINE, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 50, padding: Spacing.L },
  secondCell: { ...line, borderLeftWidth: HAIRLINE },
});
