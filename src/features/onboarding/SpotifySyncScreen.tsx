import { useConnectSpotify } from '@/features/spotify/useConnectSpotify';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OnboardingColors } from '@/ui/foundation/tokens/onboardingLook';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AllowPermissionsScreen } from './kit/AllowPermissionsScreen';

const { accent, background } = OnboardingColors.spotify;

/** A connection that fails is passed over in silence: the home tab offers it again. */
export function SpotifySyncScreen() {
  const { counter, complete, skip, moveOn } = useOnboardingStep('SpotifyConnect');
  const { promptAsync, isReady, isConnecting } = useConnectSpotify({
    redirectPath: 'spotifySync',
    onSuccess: complete,
    onError: moveOn,
  });

  return (
    <AllowPermissionsScreen
      counter={counter}
      title="tune your feed"
      description="Connect your music for events tailored to your taste."
      backgroundColor={background}
      accentColor={accent}
      primaryButtonText={isConnecting ? 'Connecting...' : 'Connect Spotify'}
      primaryButtonTextColor={Colors.black}
      onPressPrimaryButton={() => isReady && promptAsync()}
      onPressSecondaryButton={skip}
    />
  );
}
