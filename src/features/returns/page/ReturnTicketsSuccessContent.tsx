import { ScrollView, View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { DeprecatedNewOrderCardWithCallouts } from '@/features/order-look/DeprecatedNewOrderCardWithCallouts';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

const CARD_HEIGHT = 361;
/** The height of the texts and the button, which a small phone shows before the card. */
const OTHER_HEIGHT = 400;

const WORDS = {
  one: { have: 'Your ticket has', remain: 'This ticket remains', are: 'ticket is' },
  several: { have: 'Your tickets have', remain: 'These tickets remain', are: 'tickets are' },
};

interface Props {
  order: AccountOrder;
  ticketIdsReturned: string[];
  onDone: () => void;
}

export function ReturnTicketsSuccessContent({ order, ticketIdsReturned, onDone }: Props) {
  const { height } = useDimensions();
  // The order in the cache learns of the returns a moment later, so the card is drawn with them here.
  const tickets = order.tickets
    .filter(({ id }) => ticketIdsReturned.includes(id))
    .map((ticket) => ({ ...ticket, isPendingReturn: true, isPendingOrCompletedAction: true }));
  const { have, remain, are } = ticketIdsReturned.length > 1 ? WORDS.several : WORDS.one;

  return (
    <View className="mt-8 flex-1 px-4">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerClassName="gap-8 pt-4">
        <DeprecatedNewOrderCardWithCallouts
          order={{ ...order, tickets }}
          height={Math.min(CARD_HEIGHT, Math.max(height - OTHER_HEIGHT, 152))}
          hideQrCode
          cutoutColor={Colors.black}
          ticketReturnsFeatureFlagEnabled
        />
        <View className="gap-2">
          <Text role="heading" className="text-center font-sans-medium text-xl">
            {have} been returned
          </Text>
          <Text className="text-center text-sm opacity-60">
            {remain} yours until claimed from the waitlist. Once your {are} claimed, your refund (minus fees) will be
            automatically processed within the next few days.
          </Text>
        </View>
      </ScrollView>
      {/* This button stands where the last step's was, and the guard keeps the second half of a double tap from it. */}
      <View className="pt-3 pb-14">
        <Button shape="pill" size="lg" onPress={onDone}>
          Done
        </Button>
        <DoubleTapGuard />
      </View>
    </View>
  );
}
