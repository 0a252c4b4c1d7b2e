import { settings } from '@/platform/device/settings';

export const VEXO_TOS_LINK = `${settings.apiUrl}/tos`;
export const VEXO_PRIVACY_POLICY_LINK = `${settings.apiUrl}/privacy`;

/** The organizer's own terms. A short link has a code in place of the event's name. */
export const createEventTosUrl = (eventUrl: string, isUsingShortLink = false) =>
  `${settings.apiUrl}/${isUsingShortLink ? 'f' : 'e'}/${eventUrl}/tos`;
