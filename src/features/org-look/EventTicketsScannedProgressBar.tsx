import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventCardProgressBar } from './EventCardProgressBar';

type Props = { totalTickets: number; scannedTickets: number };

export const EventTicketsScannedProgressBar = ({ totalTickets, scannedTickets }: Props) => (
  <View style={styles.row}>
    <Paragraph variants="whiteWithOpacity">Scanned</Paragraph>
    <View style={styles.bar}>
      <EventCardProgressBar
        value={totalTickets && scannedTickets / totalTickets}
        aria-label={`${scannedTickets} of ${totalTickets} scanned`}
      />
    </View>
    <Paragraph variants="whiteWithOpacity">{totalTickets}</Paragraph>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  bar: { flex: 1 },
});
