import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { type SignInRequest, useAuthAnywhereModal } from './useAuthAnywhereModal';

export interface AuthRequiredProps {
  onPress: () => void;
  /** Lets somebody press who isn't signed in. */
  bypassAuth?: boolean;
  /** What the sign-in says. */
  authModalPresentation?: SignInRequest['presentation'];
  authModalMixpanelProps?: SignInRequest['mixpanelProps'];
}

/** Asks for sign-in first where nobody is signed in, and then does what was pressed. */
export function AuthRequiredButton({
  onPress,
  bypassAuth = false,
  authModalPresentation,
  authModalMixpanelProps,
  ...button
}: Omit<LegacyButtonProps, 'onPress'> & AuthRequiredProps) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();

  const handlePress = () => {
    if (bypassAuth) return onPress();
    openAuthAnywhereModal({
      callbacks: { onAuthSuccess: onPress },
      presentation: authModalPresentation,
      mixpanelProps: authModalMixpanelProps,
    });
  };

  return <LegacyButton {...button} onPress={handlePress} />;
}
