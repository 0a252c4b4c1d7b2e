import { Linking } from 'react-native';
import { prependHttpsProtocolIfMissing } from '@/domain/links/webAddresses';
import { compose } from '@/platform/other-apps/composer';
import { captureException } from '@/services/telemetry/sentry';

/** Opens a composer of the phone. A phone without one is no reason to fail. */
async function openComposer(link: string) {
  try {
    if (!(await compose(link))) captureException(new Error('Unable to open share link, the URL is not supported'));
  } catch (error) {
    captureException(new Error('An error occurred when opening a share link', { cause: error }));
  }
}

export const openSms = (number: string, body: string) => openComposer(`sms:${number}?body=${encodeURIComponent(body)}`);

export const mailLink = (to: string, subject: string, body: string) =>
  `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;

export const openEmail = (to: string, subject: string, body: string) => openComposer(mailLink(to, subject, body));

const cleanHandle = (handle: string) => encodeURIComponent(handle.trim().replace('@', ''));

export const openInstagram = (handle: string) => Linking.openURL(`https://www.instagram.com/${cleanHandle(handle)}`);
export const openTwitter = (handle: string) => Linking.openURL(`https://x.com/${cleanHandle(handle)}`);

const SAFE_LINK = /^(https?|mailto|tel):/i;

/** Opens a link that people typed. In a browser a link of another kind could run a script. */
export async function openOutsideLink(link: string) {
  if (SAFE_LINK.test(link.trim())) await Linking.openURL(link.trim());
}

/** The address of a web site that people typed, with or without its "https://". A link of another kind has none. */
export function toWebAddress(link: string) {
  const address = prependHttpsProtocolIfMissing(link);
  return /^https?:/i.test(address) ? address : undefined;
}

export async function openWebsite(link: string) {
  const address = toWebAddress(link);
  if (address) await Linking.openURL(address);
}
