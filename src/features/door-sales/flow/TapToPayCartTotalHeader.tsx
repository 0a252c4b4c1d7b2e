import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { formatPrice } from '@/shell/text/money';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { ShrinkToFit } from '@/ui/foundation/text/ShrinkToFit';
import { colors, DoorTextSize } from '@/ui/foundation/tokens/doorLook';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  currencySymbol: string;
  totalPrice: number;
  palette: EventPagePalette;
  includesTaxAndFees?: boolean;
  error?: string;
  dontUseSafeArea?: boolean;
}

/** The total, large enough for the buyer to read it too. */
export function TapToPayCartTotalHeader({
  currencySymbol,
  totalPrice,
  palette,
  includesTaxAndFees,
  error,
  dontUseSafeArea = true,
}: Props) {
  const { top } = useSafeAreaInsets();
  const isShortScreen = useIsShortScreen();
  const amount = formatPrice(totalPrice, '');
  return (
    <View style={[styles.column, isShortScreen && styles.tight, !dontUseSafeArea && { paddingTop: top }]}>
      <ShrinkToFit isCentered>
        <View accessible role="status" aria-label={`Total ${currencySymbol}${amount}`} style={styles.row}>
          <Paragraph allowFontScaling={false} style={styles.symbol}>
            {currencySymbol}
          </Paragraph>
          <Paragraph allowFontScaling={false} style={[styles.amount, { color: palette.textPrimary }]}>
            {amount}
          </Paragraph>
        </View>
      </ShrinkToFit>
      {includesTaxAndFees && <Paragraph style={styles.note}>Including fees and taxes</Paragraph>}
      {error && (
        <Paragraph role="alert" variants={['small', 'center', 'red']} style={styles.error}>
          {error}
        </Paragraph>
      )}
    </View>
  );
}

/** Whether the room around the total would leave none for the list. */
export const useIsShortScreen = () => useWindowDimensions().height < 700;

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    paddingHorizontal: Sizing.L,
    marginTop: Spacing['4XL'],
    marginBottom: Spacing['5XL'],
  },
  tight: { marginTop: Spacing.M, marginBottom: Spacing.XL },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  symbol: { fontSize: DoorTextSize.currency, marginBottom: Spacing.M },
  amount: { fontSize: DoorTextSize.total, letterSpacing: -1.5 },
  note: { fontSize: DoorTextSize.note, color: colors.textSecondary },
  error: { marginTop: Spacing.M },
});
