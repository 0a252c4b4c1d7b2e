import { type Control, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { formatPrice } from '@/shell/text/money';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { SwipeToDelete } from '@/ui/controls/swipe/SwipeToDelete';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { NewCoverCharge } from '../cover-charges/coverCharges';
import type { Quantities } from './doorCart';

export interface CoverChargeRowProps {
  control: Control<Quantities>;
  currencySymbol: string;
  showFeesInPrice?: boolean;
  deleteCoverCharge: (id: string) => void;
}

export function CoverChargeTicketItem({
  coverCharge: { id, amount, title },
  control,
  currencySymbol,
  showFeesInPrice = false,
  deleteCoverCharge,
}: CoverChargeRowProps & { coverCharge: NewCoverCharge & { id: string } }) {
  const { palette } = useEventPageContext();
  const isSelected = useWatch({ control, name: id }) > 0;
  const stepperColor = isSelected ? Colors.black : colors.textSecondary;
  const price = { color: isSelected ? colors.invertedTextSecondary : colors.textSecondary };
  const note = { color: isSelected ? colors.invertedTextTertiary : colors.textTertiary };

  return (
    <View style={styles.corners}>
      <SwipeToDelete disabled={isSelected} deleteHandler={() => deleteCoverCharge(id)}>
        <View style={[styles.card, isSelected && styles.selected]}>
          <View style={styles.body}>
            <Paragraph
              variants={isSelected ? ['medium', 'bold'] : 'medium'}
              style={{ color: isSelected ? Colors.black : palette.invertedTextColor }}
            >
              {title}
            </Paragraph>
            <Paragraph variants="medium" style={price}>
              {formatPrice(amount, currencySymbol)}
              <Paragraph variants="xs" style={note}>
                {'  In-Person Only'}
              </Paragraph>
              {showFeesInPrice && (
                <Paragraph variants="medium" style={note}>
                  {'  No hidden fees!'}
                </Paragraph>
              )}
            </Paragraph>
          </View>
          <NumberIncrement
            variant="expanding"
            aria-label={title}
            control={control}
            name={id}
            color={stepperColor}
            textColor={stepperColor}
          />
        </View>
      </SwipeToDelete>
    </View>
  );
}

const styles = StyleSheet.create({
  corners: { overflow: 'hidden', borderRadius: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 15,
    backgroundColor: colors.backgroundSecondary,
  },
  selected: { backgroundColor: Colors.systemGray4 },
  body: { flex: 1, gap: Spacing.S },
});
