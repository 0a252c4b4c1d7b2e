import type { ComponentProps } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { useSession } from '@/services/session/SessionContext';
import { haptic } from '@/ui/foundation/press/haptics';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { GuestlistPreview } from './GuestlistPreview';

type EventPageGuestlistPreviewProps = Pick<
  ComponentProps<typeof GuestlistPreview>,
  'attendingCount' | 'totalTicketsSold' | 'guests' | 'isLoading' | 'attendanceDisplayDisabled'
> & {
  openGuestlist: () => void;
  hideIf?: boolean;
  backgroundColorClassName?: string;
};

const FEWEST_ATTENDING = 5;

/** Who goes to an event. A press opens the whole list, for people who are signed in and for door staff. */
export function EventPageGuestlistPreview({
  openGuestlist,
  hideIf = false,
  backgroundColorClassName,
  ...preview
}: EventPageGuestlistPreviewProps) {
  const { palette } = useEventPageContext();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { isTicketScannerSession } = useSession();

  const isEmpty = !preview.isLoading && preview.guests?.length === 0;
  const isLost = !preview.isLoading && !preview.guests;
  if (hideIf || isEmpty || preview.attendingCount < FEWEST_ATTENDING) return null;

  const open = () => {
    haptic('light');
    openGuestlist();
  };
  return (
    <PressableScaled
      mixpanelParams={{ eventName: 'Mobile-  Open Guestlist-  Event Page' }}
      onPress={() => (isTicketScannerSession ? open() : openAuthAnywhereModal({ callbacks: { onAuthSuccess: open } }))}
    >
      <Animated.View
        entering={FadeIn.delay(200)}
        className={cn('items-center justify-center rounded-2xl px-3', backgroundColorClassName)}
      >
        {isLost ? (
          <Paragraph variants="small" style={{ color: palette.textSecondary, paddingVertical: Spacing.L }}>
            View guestlist
          </Paragraph>
        ) : (
          <GuestlistPreview.DefaultPreviewTitle
            {...preview}
            textColor={palette.textSecondary}
            accentColor={palette.accentColor}
          />
        )}
      </Animated.View>
    </PressableScaled>
  );
}
