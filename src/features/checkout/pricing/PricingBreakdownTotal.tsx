import { Column } from '@/ui/foundation/layout/stacks';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Text } from '@/ui/foundation/text/Text';
import { type BreakdownPalette, lineAmount } from './CartItem';

interface Props {
  total: number;
  currency?: string;
  palette: BreakdownPalette;
  isLoading: boolean;
}

export const PricingBreakdownTotal = ({ total, currency, palette, isLoading }: Props) =>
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
        {lineAmount(total, currency)}
      </Text>
    </Column>
  );
