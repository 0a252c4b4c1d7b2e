import { StyleSheet, View } from 'react-native';
import type { EventLineUp } from '@/domain';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { LineupItem } from '@/features/event-look/LineupItem';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  lineup: EventLineUp[];
  palette: EventPagePalette;
  onPressLineupItem: (lineupItem: EventLineUp) => void;
}

/** Two acts to a row; a last one without a partner has the row to itself. */
export const LineupGrid = ({ lineup, ...look }: Props) => (
  <View style={styles.grid}>
    {lineup.map((lineupItem, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: acts have no id, and two may share a name
      <View key={index} style={[styles.cell, index % 2 === 1 && styles.secondCell]}>
        <LineupItem lineupItem={lineupItem} {...look} />
      </View>
    ))}
  </View>
);

const line = { borderColor: Colors.palettes.brand[800] };
const HAIRLINE = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  grid: { ...line, borderTopWidth: HAIRLINE, marginTop: Spacing.L, flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    ...line,
    borderBottomWidth: HAIRLINE,
    // Room for two, and what a third would need goes to them.
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 50,
    padding: Spacing.L,
  },
  secondCell: { borderLeftWidth: HAIRLINE },
});
