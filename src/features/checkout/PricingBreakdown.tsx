/*
 * Draws the parts of a price breakdown: cart lines, fees, sales tax and the total due. The parts
 * take plain numbers, format them in the given currency and, except for the total, lay them out
 * through the shared CartItem row. Fees are the one part with state, as several of them fold into
 * a dropdown under their sum.
 */
import { Decimal } from 'decimal.js';
import { ChevronDown } from 'lucide-react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { formatPriceWithCurrencyCode } from '@/shell/text/money';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Column, Row } from '@/ui/foundation/layout/stacks';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { CheckoutSummary } from './cart';

type BreakdownPalette = Pick<EventPagePalette, 'textPrimary' | 'textTertiary'>;

/**
 * What the exported breakdown parts have in common. Without a currency, undefined goes on to
 * formatPriceWithCurrencyCode.
 */
interface Look {
  currency?: string;
  palette: BreakdownPalette;
}

type CartInfo = CheckoutSummary['cartInfo'];

/**
 * Shows totalRawPrice as the price of the whole line, without multiplying it here. A quantity of 2
 * for "Poster" at 30 in total reads "2x Poster" with 30 below it and 2 in the badge.
 */
export const PricingBreakdownCartItems = ({
  cartItems,
  currency,
  palette,
}: Look & { cartItems: CartInfo['items'] }) => (
  <Column gap={4}>
    {cartItems.map(({ quantity, descriptor, totalRawPrice }, index) => (
      <CartItem
        // biome-ignore lint/suspicious/noArrayIndexKey: two custom amounts may have one name, and lines never move
        key={index}
        descriptor={`${quantity}x ${descriptor}`}
        subtitle={formatPriceWithCurrencyCode(totalRawPrice, currency)}
        badgeChildren={
          <Text variant="xsmall" style={{ color: palette.textTertiary }}>
            {quantity}
          </Text>
        }
        palette={palette}
      />
    ))}
  </Column>
);

/** One fee stands for itself. Several are summed up, and listed at a press. */
export function PricingBreakdownFees({ fees, currency, palette }: Look & { fees: CartInfo['feeBreakdown'] }) {
  // The name is the key, so it has to be unique among the fees of one cart. A fee without a
  // tooltip text gets no badge at all.
  const rows = fees.map(({ name, totalFee, tooltipText }) => (
    <CartItem
      key={name}
      descriptor={name}
      subtitle={formatPriceWithCurrencyCode(totalFee, currency)}
      badgeChildren={tooltipText && <ToolTip variant="info" iconColor={palette.textTertiary} text={tooltipText} />}
      palette={palette}
    />
  ));
  // No fees give an empty array, which draws nothing, and a single fee is its own row.
  if (fees.length < 2) return rows;
  // Decimal keeps the sum exact where plain numbers drift: 0.1 and 0.2 give 0.3, not
  // 0.30000000000000004. The check above guarantees at least two values here.
  const total = Decimal.sum(...fees.map(({ totalFee }) => totalFee)).toNumber();
  return (
    <FeesDropdown total={formatPriceWithCurrencyCode(total, currency)} palette={palette}>
      {rows}
    </FeesDropdown>
  );
}

type DropdownProps = PropsWithChildren<{ total: string; palette: BreakdownPalette }>;

/**
 * The total arrives already formatted, and the fee rows come in as children. One dropdown object
 * drives both the header and the content, so the arrow, aria-expanded and the opened list stay in
 * step.
 */
function FeesDropdown({ total, palette, children }: DropdownProps) {
  // Half a turn makes the downward chevron point up while the list is open.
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

/**
 * A tax of zero yields false, which React draws as nothing, so an untaxed cart has no empty tax
 * row.
 */
export const PricingBreakdownSalesTax = ({ salesTax, currency, palette }: Look & { salesTax: number }) =>
  salesTax > 0 && (
    <CartItem descriptor="Sales tax" subtitle={formatPriceWithCurrencyCode(salesTax, currency)} palette={palette} />
  );

/**
 * While loading, the total passed in is ignored and two placeholders stand where the label and the
 * amount will be, so an outdated sum is never shown as the one due.
 */
export const PricingBreakdownTotal = ({
  total,
  currency,
  palette,
  isLoading,
}: Look & { total: number; isLoading: boolean }) =>
  isLoading ? (
    <Column gap={1} aria-busy aria-label="Calculating the total">
      <Skeleton width={80} height={20} />
      <Skeleton width={120} height={31} />
    </Column>
  ) : (
    <Column gap={1}>
      <Text className="text-sm leading-5" style={{ color: palette.textTertiary }}>
        Total Due
      </Text>
      <Text variant="h2" className="text-4xl leading-8" style={{ color: palette.textPrimary }}>
        {formatPriceWithCurrencyCode(total, currency)}
      </Text>
    </Column>
  );

interface CartItemProps {
  descriptor: string;
  subtitle?: string;
  /**
   * Anything falsy leaves out the whole badge, including its grey square.
   */
  badgeChildren?: ReactNode;
  palette: BreakdownPalette;
  /**
   * Changes the weight of the descriptor only, not of the subtitle.
   */
  bold?: boolean;
}

/** One row of a price breakdown. */
export const CartItem = ({ descriptor, subtitle, badgeChildren, palette, bold = false }: CartItemProps) => (
  <Row justify="between">
    <Column grow gap={1}>
      <Text
        numberOfLines={2}
        ellipsizeMode="tail"
        className={bold ? 'font-sans-medium text-sm' : 'text-sm'}
        style={{ color: palette.textPrimary }}
      >
        {descriptor}
      </Text>
      {subtitle && (
        <Text className="text-sm" style={{ color: palette.textTertiary }}>
          {subtitle}
        </Text>
      )}
    </Column>
    {badgeChildren && <CartItemBadge>{badgeChildren}</CartItemBadge>}
  </Row>
);

export const CartItemBadge = ({ children }: PropsWithChildren) => <View style={styles.badge}>{children}</View>;

/**
 * The sizes are minimums, so a short quantity sits in a 28 by 28 square and a longer one widens it
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 28,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.systemGray9,
  },
});
