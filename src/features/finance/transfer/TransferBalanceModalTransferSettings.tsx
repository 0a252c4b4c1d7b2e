/*
 * Shows the controls of a transfer: the amount, the choice between instant and standard, and the
 * notes on limits, fee and eligibility. Amount and type belong to the parent and come back as
 * props after each change. The one thing kept here is whether the typed text is unclear, since the
 * parent is told a plain 0 in that case.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { View } from 'react-native';
import {
  INSTANT_TRANSFER_MIN_AMOUNT,
  MIN_GMV_FOR_INSTANT_PAYOUT,
  type TransferType,
  WHOLE_AMOUNTS_ONLY,
} from '@/domain/money/instantTransfers';
import { UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';
import { formatPrice } from '@/shell/text/money';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { MoneyNumberInput } from './MoneyNumberInput';

/**
 * The amounts, limits and permissions arrive already worked out; nothing here checks the amount
 * against maxBalance. A maxBalance of 0 makes the amount field read-only.
 */
type Props = {
  currencySymbol: string;
  /** The balance that the chosen type can transfer. */
  maxBalance: number;
  transferAmount: number;
  onChangeTransferAmount: (amount: number) => void;
  transferType: TransferType;
  onChangeTransferType: (type: TransferType) => void;
  /** Whether banks of the organization's country take instant transfers. */
  existsInstantly: boolean;
  /**
   * If false while existsInstantly is true, the instant choice stays visible but can't be pressed,
   * and a text below states the conditions.
   */
  canTransferBalanceInstantly: boolean;
  /** A bank may take whole amounts only. */
  isPayable: boolean;
  /** The rate of an instant transfer. */
  baseTransferFee: number;
  /**
   * The fee as an amount of money, shown for instant transfers only. baseTransferFee is a fraction
   * instead: 0.015 reads "1.5% Fee". Decimal does that multiplication because plain numbers can
   * leave a tail, as 0.07 * 100 gives 7.000000000000001.
   */
  transferFee: number;
};

export function TransferBalanceModalTransferSettings({
  currencySymbol,
  maxBalance,
  transferAmount,
  onChangeTransferAmount,
  transferType,
  onChangeTransferType,
  existsInstantly,
  canTransferBalanceInstantly,
  isPayable,
  baseTransferFee,
  transferFee,
}: Props) {
  const isInstant = transferType === 'instant';
  // An emptied field reports 0 and not undefined, so clearing the amount raises no alert; only
  // text with digits that can't be read does.
  const [isUnclear, setUnclear] = useState(false);
  // Unclear text comes first, because isPayable then speaks of the substituted 0 and not of what
  // was typed. With no problem this is false and the limit is shown in its place.
  const problem = isUnclear ? UNCLEAR_AMOUNT : !isPayable && WHOLE_AMOUNTS_ONLY;
  return (
    <View className="gap-3">
      <View className="items-center overflow-hidden">
        <View className="flex-row items-center gap-1">
          <Text className="font-sans-bold text-2xl">{currencySymbol}</Text>
          <MoneyNumberInput
            value={transferAmount}
            onChangeValue={(amount) => {
              setUnclear(amount === undefined);
              // The 0 keeps the unclear text in the field: MoneyNumberInput shows the typed text
              // while its amount, or 0 if there is none, equals the value. Leaving the former 50
              // in place would overwrite the typing with "50".
              onChangeTransferAmount(amount ?? 0);
            }}
            editable={maxBalance !== 0}
            withGradient={isInstant}
          />
        </View>
        {problem ? (
          <Text role="alert" className="text-center text-destructive">
            {problem}
          </Text>
        ) : (
          <Text variant="muted">Transfer up to {formatPrice(maxBalance, currencySymbol)}</Text>
        )}
      </View>
      <View role="radiogroup" className="gap-2">
        {existsInstantly && (
          <PayoutTypeSelection
            title={`Instant Deposit (${currencySymbol}${INSTANT_TRANSFER_MIN_AMOUNT} min.)`}
            descriptor={`${new Decimal(baseTransferFee).times(100)}% Fee`}
            highlighted={isInstant}
            onPress={canTransferBalanceInstantly ? () => onChangeTransferType('instant') : undefined}
          />
        )}
        <PayoutTypeSelection
          title="2 - 3 Business Days"
          descriptor="Free"
          highlighted={!isInstant}
          onPress={() => onChangeTransferType('standard')}
        />
      </View>
      {isInstant && (
        <Text variant="muted" className="text-center">
          <Text variant="muted" className="font-sans-bold">
            Fee
          </Text>
          {` • ${formatPrice(transferFee, currencySymbol)}`}
        </Text>
      )}
      {existsInstantly && !canTransferBalanceInstantly && (
        <Text variant="muted" className="text-center">
          {`To use Instant Payouts, you must either be a Vexo Verified organizer or have earned at least ${formatPrice(MIN_GMV_FOR_INSTANT_PAYOUT, currencySymbol, true)} on Vexo, and you must also have an eligible payout method configured.`}
        </Text>
      )}
    </View>
  );
}

type SelectionProps = { title: string; descriptor: string; highlighted: boolean; onPress?: () => void };

/**
 * A missing onPress is what disables a choice. The highlight sets border, text and the checked
 * state together, so what is seen and what is announced agree.
 */
function PayoutTypeSelection({ title, descriptor, highlighted, onPress }: SelectionProps) {
  const variant = highlighted ? 'small' : 'muted';
  return (
    <Pressable
      role="radio"
      aria-checked={highlighted}
      disabled={!onPress}
      onPress={onPress}
      className={cn(
        'min-h-12 flex-row items-center justify-between gap-3 rounded-xl border px-4',
        highlighted ? 'border-foreground' : 'border-border',
      )}
    >
      <Text variant={variant} className="shrink">
        {title}
      </Text>
      <Text variant={variant}>{descriptor}</Text>
    </Pressable>
  );
}
