import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { formatPrice, getCurrencySymbol } from '@/shell/text/money';
import { Column, Row } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

export type BreakdownPalette = Pick<EventPagePalette, 'textPrimary' | 'textTertiary'>;

/** All amounts have their cents, as on the button that leads here: the lines are there to be added up. */
export const lineAmount = (amount?: number, currency = 'USD') =>
  amount ? formatPrice(amount, getCurrencySymbol(currency)) : 'Free';

interface Props {
  descriptor: string;
  subtitle?: string;
  badgeChildren?: ReactNode;
  palette: BreakdownPalette;
  bold?: boolean;
}

/** One row of a price breakdown. */
export const CartItem = ({ descriptor, subtitle, badgeChildren, palette, bold = false }: Props) => (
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
