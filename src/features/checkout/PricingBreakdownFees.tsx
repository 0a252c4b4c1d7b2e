import { Decimal } from 'decimal.js';
import { ChevronDown } from 'lucide-react-native';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Column } from '@/ui/foundation/layout/stacks';
import { Pressable } from '@/ui/foundation/press/Pressable';
import type { CheckoutSummary } from './cart/records';
import { type BreakdownPalette, CartItem, lineAmount } from './pricing/CartItem';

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
      subtitle={lineAmount(totalFee, currency)}
      badgeChildren={tooltipText && <ToolTip variant="info" iconColor={palette.textTertiary} text={tooltipText} />}
      palette={palette}
    />
  ));
  if (fees.length < 2) return rows;
  const total = Decimal.sum(...fees.map(({ totalFee }) => totalFee)).toNumber();
  return (
    <FeesDropdown total={lineAmount(total, currency)} palette={palette}>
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
  const dropdown = useDropdownAnimation({ dropdownAnimationDurationMs: 300, arrowRotationDegrees: 180 });
  const { isExtended, toggleExtended, arrowAnimatedStyle } = dropdown;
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
      <DropdownContent dropdown={dropdown}>
        <Column gap={4} className="pt-3 pl-4">
          {children}
        </Column>
      </DropdownContent>
    </View>
  );
}
