import type { Href } from 'expo-router';
import { useEnvironment } from '@/services/environment';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LogoAndClose } from '../parts/LogoAndClose';
import { WebViewFullScreenOverlay } from './WebViewFullScreenOverlay';
import { getLoginPageAddress, isSameOrigin, readWebLoginMessage } from './webLogin';

/** What a sign-in leads to, and what its login page says. A `redirect` wins over `onAuthSuccess`. */
export type SignInOutcome = { redirect?: Href; onAuthSuccess?: () => void; title?: string; subtitle?: string };

type Props = SignInOutcome & { isOpen: boolean; onClose: () => void };

/** Signs in by the web app's login page. */
export function WebViewAuthOverlay({ redirect, onAuthSuccess, title, subtitle, isOpen, onClose }: Props) {
  const { setAuth } = useSession();
  const { showToast } = useToast();
  const { isProd } = useEnvironment();
  const router = useSafeRouter();
  const uri = getLoginPageAddress({ title, subtitle }, isProd);

  function finish(text: string, address: string) {
    if (!isSameOrigin(address, uri)) return;
    const answer = readWebLoginMessage(text);
    if (answer.success) {
      setAuth({ type: 'account', token: answer.token, userId: answer.accountId });
      // A turn later every screen knows who is signed in. The one that asked may already have been replaced.
      setTimeout(() => (redirect ? router.replace(redirect) : onAuthSuccess?.()));
    } else {
      showToast({
        type: 'error',
        title: 'There was an error logging in, please try again in a few moments or try updating your app.',
        subtitle: answer.message,
      });
    }
    onClose();
  }

  return (
    <WebViewFullScreenOverlay
      uri={uri}
      title="Login or Sign up"
      isOpen={isOpen}
      onClose={onClose}
      onMessage={finish}
      incognito
      sharedCookiesEnabled
      allowsInlineMediaPlayback
    >
      <WebViewFullScreenOverlay.Header>
        <LogoAndClose iconSize={25} onClose={onClose} />
      </WebViewFullScreenOverlay.Header>
    </WebViewFullScreenOverlay>
  );
}
