import { BadgeDollarSign } from 'lucide-react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { ReceiptButton } from '../confirmed/ReceiptButton';
import { ShareModal } from '../sharing/ShareModal';
import { useGetWebViewUrl } from './useGetWebViewUrl';
import { useSharecutLink } from './useSharecutLink';

const DASHBOARD = '/dashboard/sharecut?stripeRedirect=/redirect?redirectUrl=/closeWebView';

interface Props {
  eventId: string;
  textColor: string;
  /** The link is kept while the button is out of the picture. */
  isHidden: boolean;
}

/** Lets buyers earn by bringing friends. */
export function SharecutButton({ eventId, textColor, isHidden }: Props) {
  const { link, opened, open, close, isLoading } = useSharecutLink(eventId);
  const { trackEvent } = useMixpanel();
  const { trackConfirmationPageSharecutButtonPressed } = useTrackRudderStackEvent();
  const dashboard = useGetWebViewUrl(DASHBOARD);

  const onPressSharecutButton = () => {
    void trackConfirmationPageSharecutButtonPressed(eventId, { params: { eventId } });
    void open();
  };

  return (
    <>
      {!isHidden && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          <ReceiptButton
            textColor={textColor}
            loading={isLoading}
            icon={<BadgeDollarSign size={18} color={textColor} />}
            mixpanelParams={{ eventName: 'Mobile-  Sharecut Button Clicked-  Receipt Page' }}
            onPress={onPressSharecutButton}
          >
            Sharecut Enabled
          </ReceiptButton>
        </Animated.View>
      )}
      {link && (
        <ShareModal
          isOpen={opened === 'link'}
          onClose={close}
          header="Share Sharecut Link"
          title="Your Sharecut Link is Ready"
          subtitle="Share this link and start turning your invites into income 💸"
          link={link}
          onShare={({ shareType }) =>
            void trackEvent({
              eventName: 'Mobile- Share Clicked - Sharecut Share Modal',
              mixpanelEventParams: { shareType },
            })
          }
        />
      )}
      <WebViewModal
        isOpen={opened === 'dashboard'}
        onClose={close}
        dismissOnTapOutside
        snapPoints={['90%']}
        uri={dashboard}
        title="Sharecut"
        onMessage={(message) => message === 'closeWebView' && close()}
      />
    </>
  );
}
