/*
 * Lists the dates of a series as numbered rows, each with the flyer, the name and the formatted
 * date. It renders through a scroll component made by the bottom sheet library, so that scrolling
 * the list and dragging the sheet work together. The list must therefore be placed inside a bottom
 * sheet.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

/**
 * Month, day and hour have no leading zero, so five past six in the evening of March 7, 2025 reads
 * "3/7/2025 @ 6:05PM", followed by the zone in parentheses.
 */
export const DATE_FORMAT = 'M/D/YYYY @ h:mmA (z)';

export interface MultiSessionListProps {
  /** The dates, each in the zone of the series. */
  dates: Date[];
  /**
   * Shared by all rows; only number and date differ. Without a flyer the number stands on an empty
   * square.
   */
  template: { flyer?: string; name?: string };
}

/** The numbered dates of a series, in a sheet. */
export function MultiSessionList({ dates, template: { flyer, name } }: MultiSessionListProps) {
  // Rows are keyed by position, so two equal dates do not clash.
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return (
    <VexoList
      renderScrollComponent={renderScrollComponent}
      tabBarAwareFooter={false}
      gap={Spacing.L}
      data={dates}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: date, index }) => (
        <View style={styles.row}>
          <VexoImage.Background source={flyer ? { uri: flyer } : null} style={styles.flyer} imageStyle={styles.picture}>
            <Paragraph variants={['medium', 'bold', 'center']}>{index + 1}</Paragraph>
          </VexoImage.Background>
          <View style={styles.texts}>
            <Paragraph variants="small" numberOfLines={2}>
              {name}
            </Paragraph>
            <Paragraph variants={['small', 'whiteWithOpacity']}>{formatDate(date, DATE_FORMAT)}</Paragraph>
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  flyer: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  // The picture is pale, so that the number stands out.
  picture: { opacity: 0.3 },
  texts: { flex: 1 },
});
