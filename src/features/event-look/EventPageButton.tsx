import { AuthRequiredButton, type AuthRequiredProps } from '@/features/sign-in/AuthRequiredButton';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { useEventPageContext } from './EventPageContext';
import type { EventPagePalette } from './getEventPagePalette';

interface EventPageButtonProps extends LegacyButtonProps {
  /** Filled with the event's accent. */
  usePrimaryColor?: boolean;
  /** Draws a border on dark pages. */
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

type AuthRequiredEventPageButtonProps = Omit<EventPageButtonProps, 'onPress'> &
  Omit<AuthRequiredProps, 'authModalMixpanelProps'> & {
    authModalMixpanelProps?: Omit<NonNullable<AuthRequiredProps['authModalMixpanelProps']>, 'pageTitle'>;
  };

/** The same button, for what needs somebody signed in. */
EventPageButton.AuthRequired = function AuthRequiredEventPageButton({
  onPress,
  bypassAuth,
  authModalPresentation,
  authModalMixpanelProps,
  ...button
}: AuthRequiredEventPageButtonProps) {
  const { palette } = useEventPageContext();
  return (
    <AuthRequiredButton
      {...buildEventPageButtonProps(button, palette)}
      {...{ onPress, bypassAuth, authModalPresentation }}
      authModalMixpanelProps={authModalMixpanelProps && { ...authModalMixpanelProps, pageTitle: 'Event Page' }}
    />
  );
};
