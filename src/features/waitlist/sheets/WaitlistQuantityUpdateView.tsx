import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import { computeTicketIncrementValues } from '@/domain/tickets/ticketQuantity';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props {
  ticketName: string;
  minsToAcceptOffer: number;
  /** What the ticket type allows. */
  limits: Omit<Parameters<typeof computeTicketIncrementValues>[0], 'startingValue' | 'defaultPurchaseMin'>;
  initialQuantityDisplay?: number;
  control: Control<{ quantity: number }>;
  mainButtonText: string;
  mainButtonLoading: boolean;
  /** Who may have no more tickets can ask for none, but can still leave. */
  disableMainButtonWhenPurchaseLimitReached?: boolean;
  cancelButtonText: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** How many tickets somebody wants to wait for. */
export function WaitlistQuantityUpdateView({
  ticketName,
  minsToAcceptOffer,
  limits,
  initialQuantityDisplay = limits.purchaseMin || 1,
  control,
  mainButtonText,
  mainButtonLoading,
  disableMainButtonWhenPurchaseLimitReached = true,
  cancelButtonText,
  onConfirm,
  onCancel,
}: Props) {
  const { minValue, maxValue, startingValue, increment, hasReachedLimit } = computeTicketIncrementValues({
    ...limits,
    startingValue: initialQuantityDisplay,
    defaultPurchaseMin: 1,
  });
  return (
    <View className="mt-2 gap-4">
      <Text className="text-center font-sans-bold text-lg">{ticketName}</Text>
      <NumberIncrement
        variant="alwaysExpanded"
        size="large"
        name="quantity"
        control={control}
        color={Colors.black}
        textColor={Colors.white}
        backgroundColor={Colors.white}
        minValue={minValue}
        maxValue={maxValue}
        startValue={startingValue}
        increment={increment}
        aria-label={ticketName}
      />
      <View className="gap-1">
        {hasReachedLimit && (
          <Text variant="muted" className="text-center">
            You've reached the purchase limit for this ticket.
          </Text>
        )}
        {!!maxValue && (
          <Text variant="muted" className="text-center">
            Waitlist up to {maxValue} tickets.
          </Text>
        )}
        {!hasReachedLimit && (
          <Text variant="muted" className="text-center">
            You'll be notified as soon as tickets are available and you'll have {minsToAcceptOffer} minutes to claim
            them.
          </Text>
        )}
      </View>
      <View className="gap-1">
        <Button
          shape="pill"
          size="lg"
          loading={mainButtonLoading}
          disabled={hasReachedLimit && disableMainButtonWhenPurchaseLimitReached}
          onPress={onConfirm}
        >
          {mainButtonText}
        </Button>
        <Button variant="ghost" size="lg" onPress={onCancel}>
          {cancelButtonText}
        </Button>
      </View>
    </View>
  );
}
