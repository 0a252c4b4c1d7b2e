import Animated, { FadeIn } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** Leads somebody who goes to the event to their tickets for it. */
export function ViewTicketsButton() {
  const { eventId, palette } = useEventPageContext();
  const { navigateToOrders } = useNavigateToOrders();
  return (
    <Animated.View entering={FadeIn}>
      <PressableScaled role="link" onPress={() => navigateToOrders({ eventId })}>
        <VEXOBlurView.GlassMorphic
          tint={palette.blurTint}
          style={{ borderRadius: BorderRadius.MAX, paddingHorizontal: Spacing.L, paddingVertical: Spacing.S }}
        >
          <Paragraph variants={['xs', 'center']} style={{ color: palette.textPrimary }}>
            View Your Tickets
          </Paragraph>
        </VEXOBlurView.GlassMorphic>
      </PressableScaled>
    </Animated.View>
  );
}
