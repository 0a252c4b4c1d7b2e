import { type SignInRequest, useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { useSession } from '@/services/session/SessionContext';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { useEventPageContext } from './EventPageContext';
import type { EventPagePalette } from './getEventPagePalette';

export interface EventPageButtonProps extends LegacyButtonProps {
  /** Filled with the event's accent. */
  usePrimaryColor?: boolean;
  /** On dark pages. */
  useBorder?: boolean;
}

export function buildEventPageButtonProps(
  { usePrimaryColor = false, useBorder = false, ...button }: EventPageButtonProps,
  { lightMode, button: colors }: Pick<EventPagePalette, 'lightMode' | 'button'>,
): LegacyButtonProps {
  const [backgroundColor, color] = button.disabled
    ? [colors.backgroundDisabled, colors.textDisabled]
    : usePrimaryColor
      ? [colors.backgroundActivePrimary, colors.textActivePrimary]
      : [colors.backgroundActive, colors.textActive];
  const borderColor = useBorder && !lightMode ? Colors.borderDarker : Colors.opacityZero;
  return {
    ...button,
    style: { backgroundColor, borderColor, paddingVertical: 14 },
    textStyle: { color, fontSize: EventTextSize.button },
  };
}

/** The button of every screen in an event's look. */
export function EventPageButton(props: EventPageButtonProps) {
  const { palette } = useEventPageContext();
  return <LegacyButton {...buildEventPageButtonProps(props, palette)} />;
}

interface AuthRequiredProps {
  onPress: () => void;
  /** Somebody who isn't signed in may do it too. */
  bypassAuth?: boolean;
  /** What the sign-in says. */
  authModalPresentation?: SignInRequest['presentation'];
  authModalMixpanelProps?: Omit<NonNullable<SignInRequest['mixpanelProps']>, 'pageTitle'>;
}

/** Asks for sign-in first where nobody is signed in, and then does what was pressed. */
EventPageButton.AuthRequired = function AuthRequiredEventPageButton({
  onPress,
  bypassAuth = false,
  authModalPresentation,
  authModalMixpanelProps,
  ...button
}: Omit<EventPageButtonProps, 'onPress'> & AuthRequiredProps) {
  const { auth } = useSession();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();

  const handlePress = () => {
    if (bypassAuth || auth) return onPress();
    openAuthAnywhereModal({
      callbacks: { onAuthSuccess: onPress },
      presentation: authModalPresentation,
      mixpanelProps: authModalMixpanelProps && { ...authModalMixpanelProps, pageTitle: 'Event Page' },
    });
  };

  return <EventPageButton {...button} onPress={handlePress} />;
};
