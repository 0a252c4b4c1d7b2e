import { Decimal } from 'decimal.js';
import { ChevronDown } from 'lucide-react-native';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { ToolTip } from '@/ui/controls/tooltip/ToolTip';
import { useDropdownAnimation } from '@/ui/controls/tooltip/useDropdownAnimation';
import { Column } from '@/ui/foundation/layout/stacks';
import type { CheckoutSummary } from './cart/records';
import { type BreakdownPalette, CartItem } from './pricing/CartItem';

type Fee = CheckoutSummary['cartInfo']['feeBreakdown'][number];

interface Props {
  fees: Fee[];
  currency?: string;
  palette: BreakdownPalette;
}

/** One fee stands for itself. Several are summed up, and listed at a press. */
export function PricingBreakdownFees({ fees, currency, palette }: Props) {
  const rows = fees.map(({ name, totalFee, tooltipText }) => (
    <CartItem
      key={name}
      descriptor={name}
      subtitle={formatPriceWithCurrencyCode(totalFee, currency)}
      badgeChildren={tooltipText && <ToolTip variant="info" iconColor={palette.textTertiary} text={tooltipText} />}
      palette={palette}
    />
  ));
  if (fees.length < 2) return rows;
  const total = Decimal.sum(...fees.map(({ totalFee }) => totalFee)).toNumber();
  return (
    <FeesDropdown total={formatPriceWithCurrencyCode(total, currency)} palette={palette}>
      {rows}
    </FeesDropdown>
  );
}

interface DropdownProps {
  total: string;
  palette: BreakdownPalette;
  children: React.ReactNode;
}

function FeesDropdown({ total, palette, children }: DropdownProps) {
  const { isExtended, toggleExtended, arrowAnimatedStyle, dropdownAnimatedStyle, dropdownOnLayout } =
    useDropdownAnimation({ dropdownAnimationDurationMs: 300, arrowRotationDegrees: 180 });
  return (
    <View>
      <Pressable role="button" aria-label={`Fees ${total}`} aria-expanded={isExtended} onPress={toggleExtended}>
        <CartItem
          descriptor="Fees"
          subtitle={total}
          badgeChildren={
            <Animated.View style={arrowAnimatedStyle}>
              <ChevronDown size={14} color={palette.textTertiary} />
            </Animated.View>
          }
          palette={palette}
        />
      </Pressable>
      <Animated.View aria-hidden={!isExtended} style={[styles.clip, dropdownAnimatedStyle]}>
        <View style={styles.rows} onLayout={({ nativeEvent }) => dropdownOnLayout(nativeEvent.layout.height)}>
          <Column gap={4} className="pt-3 pl-4">
            {children}
          </Column>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  rows: { position: 'absolute', top: 0, left: 0, right: 0 },
});
