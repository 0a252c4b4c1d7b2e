import { z } from 'zod';
import { getWebOrigins } from '@/domain/origins';

type Presentation = { title?: string; subtitle?: string };

/** The web app's login page, which shows these texts instead of its own. */
export function getLoginPageAddress({ title, subtitle }: Presentation, isProd: boolean) {
  const { production, staging } = getWebOrigins();
  const texts = Object.entries({ title, subtitle }).filter(([, text]) => text);
  // The page decodes its texts once more than the browser does.
  const query = texts.map(([name, text]) => `&${name}=${encodeURIComponent(encodeURIComponent(text as string))}`);
  return `${isProd ? production : staging}/login?isWebview=true${query.join('')}`;
}

export const isSameOrigin = (address: string, other: string) =>
  URL.canParse(address) && new URL(address).origin === new URL(other).origin;

const webLoginMessage = z.union([
  z.object({ success: z.literal(true), token: z.string().min(1), accountId: z.string().min(1) }),
  z.object({ success: z.literal(false), message: z.string().optional() }),
]);
type WebLoginMessage = z.infer<typeof webLoginMessage>;

/** What the login page posts when it is done. An answer that can't be read is a failed login. */
export function readWebLoginMessage(text: string): WebLoginMessage {
  try {
    return webLoginMessage.parse(JSON.parse(text));
  } catch {
    // The parser's own message would quote the session token.
    return { success: false, message: "The login page gave an answer that the app can't read." };
  }
}
