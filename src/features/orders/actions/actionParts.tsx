import type { LucideIcon } from 'lucide-react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { Colors } from '@/ui/foundation/tokens/colors';

/** What the two lists of actions in an order's sheet work with. */
export interface OrderSheetOptions {
  order: AccountOrder;
  dismissModal: () => void;
  onGetDirections: () => void;
  isWaitlistTicketReturnUserFeatureFlagEnabled: boolean;
  isCancelRsvpFeatureFlagEnabled: boolean;
}

export const actionIcon = (Glyph: LucideIcon, color: string = Colors.white, size = 22) => (
  <Glyph size={size} color={color} />
);

/** Two blanks after each dash: that is how these events are counted. */
export const sheetEvent = (name: string, mixpanelEventParams?: object) => ({
  eventName: `Mobile-  ${name}-  Orders Tab Order Sheet`,
  mixpanelEventParams,
});
