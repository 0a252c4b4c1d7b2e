import { CircleArrowRight, CircleX } from 'lucide-react-native';
import { useDeviceSavedDismissal } from '@/features/walkthrough/useDeviceSavedDismissal';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Banner } from './banner/Banner';
import type { TapToPayStateForEvent } from './useTapToPayStateForEvent';

type Props = Pick<TapToPayStateForEvent, 'groupId' | 'renderBanner' | 'onSetupBannerPressed'>;

/** Invites an organizer to set up In-Person Payments, until it is dismissed on this device. */
export function TapToPaySetupBanner({ groupId, renderBanner, onSetupBannerPressed }: Props) {
  const { hasSeen, isLoading, setHasSeen } = useDeviceSavedDismissal(`SATD-event-page-bannerx${groupId}`);
  return (
    <Banner
      show={renderBanner && !isLoading && !hasSeen}
      bodyText="You can now start selling at the door."
      bodyImage={<VexoLogo size={85} color={Colors.black} />}
      confirmButtonText="Begin Setup"
      confirmIcon={<CircleArrowRight size={20} color={Colors.black} />}
      onConfirmPress={onSetupBannerPressed}
      dismissButtonText="Dismiss"
      dismissIcon={<CircleX size={20} color={Colors.black} />}
      onDismiss={setHasSeen}
    />
  );
}
