import { Linking } from 'react-native';
import { settings } from '@/platform/device/settings';
import { alert } from '@/platform/dialogs/alert';

const SHOWN_LENGTH = 64;

/** Only pages of the app's own web site open without a question. */
export function isTrustedAddress(address: string, domain = new URL(settings.productionOrigin).hostname) {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return /^https?:$/.test(protocol) && (hostname === domain || hostname.endsWith(`.${domain}`));
}

/** Opens a page of the app's own site, and asks before it opens any other. Fails when the system can't open it. */
export async function defaultOnNavigate(address: string): Promise<void> {
  if (isTrustedAddress(address)) return Linking.openURL(address);
  const warning = `You're about to navigate to\n${address.slice(0, SHOWN_LENGTH)}.\nOnly open links that you trust.`;
  return new Promise((settle) =>
    alert('Are you sure?', warning, [
      { text: 'Go', onPress: () => settle(Linking.openURL(address)) },
      { text: 'Cancel', style: 'cancel', onPress: () => settle() },
    ]),
  );
}
