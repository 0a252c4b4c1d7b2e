import type { Href } from 'expo-router';
import { z } from 'zod';
import { getWebOrigins } from '@/domain/origins';
import { getRegion } from '@/platform/device/locale';
import { useEnvironment } from '@/services/environment';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LogoAndClose } from '../takeover/LogoAndClose';
import { WebViewFullScreenOverlay } from './WebViewFullScreenOverlay';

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

type Presentation = { title?: string; subtitle?: string };

/** The web app's login page, which shows these texts instead of its own. */
function getLoginPageAddress({ title, subtitle }: Presentation, isProd: boolean) {
  const { production, staging } = getWebOrigins();
  const texts = Object.entries({ title, subtitle }).filter(([, text]) => text);
  // The page decodes its texts once more than the browser does.
  const query = texts.map(([name, text]) => `&${name}=${encodeURIComponent(encodeURIComponent(text as string))}`);
  return `${isProd ? production : staging}/login?isWebview=true&region=${getRegion() ?? ''}${query.join('')}`;
}

const isSameOrigin = (address: string, other: string) =>
  URL.canParse(address) && new URL(address).origin === new URL(other).origin;

const webLoginMessage = z.union([
  z.object({ success: z.literal(true), token: z.string().min(1), accountId: z.string().min(1) }),
  z.object({ success: z.literal(false), message: z.string().optional() }),
]);
type WebLoginMessage = z.infer<typeof webLoginMessage>;

/** What the login page posts when it is done. An answer that can't be read is a failed login. */
function readWebLoginMessage(text: string): WebLoginMessage {
  try {
    return webLoginMessage.parse(JSON.parse(text));
  } catch {
    // The parser's own message would quote the session token.
    return { success: false, message: "The login page gave an answer that the app can't read." };
  }
}
