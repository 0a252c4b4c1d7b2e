import { BadgeDollarSign } from 'lucide-react-native';
import { useState } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { getBaseUrl } from '@/domain/origins';
import { useGetSharecutEligibility } from '@/features/referrals/sharecutEarnings';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { getFormattedEnvironment } from '@/services/environment';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { captureException } from '@/services/telemetry/sentry';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { ReceiptButton } from '../confirmed/ReceiptButton';
import { ShareModal } from './ShareModal';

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

/** Hands out the link, or first leads to the page where one says how to be paid. */
function useSharecutLink(eventId: string) {
  const { auth } = useSession();
  const { showToast } = useToast();
  const [opened, setOpened] = useState<'link' | 'dashboard'>();
  const { mutateAsync: getLink, data: link, isPending } = useGetPublicSharecutOfferLink();
  const eligibility = useGetSharecutEligibility({ accountId: accountIdOf(auth) ?? '' }, { enabled: false });

  const open = async () => {
    try {
      if (!link) await getLink({ eventId });
      const { data } = await eligibility.refetch({ throwOnError: true });
      if (!data) throw new Error('Could not get sharecut eligibility');
      setOpened(data.payoutsEnabled ? 'link' : 'dashboard');
    } catch (error) {
      captureException(error);
      showToast({ type: 'error', title: 'There was an issue getting your Sharecut link!' });
    }
  };

  return { link, opened, open, close: () => setOpened(undefined), isLoading: isPending || eligibility.isFetching };
}

/** The address that opens a page of the web site inside the app, signed in as the app is. */
function useGetWebViewUrl(path: string) {
  const { auth } = useSession();
  const base = getBaseUrl(3000, getFormattedEnvironment());
  // The site reads the path as it stands behind "r".
  return auth ? `${base}/magic/${btoa(auth.token)}?r=${path}` : `${base}${path}`;
}

type Options = Parameters<typeof trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions>[0];

/** The buyer's own link for an event, which earns them a part of what it sells. */
const useGetPublicSharecutOfferLink = (options?: Options) =>
  useWrite(trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions(options), {
    changes: 'sharecutLinkMade',
  });
