import { getWebOrigins } from '@/domain/origins';
import { settings } from '@/platform/device/settings';
import { getAccountProfileUrl, getGroupProfileUrl } from '@/shell/navigation/profileUrls';

const webOrigin = settings.apiUrl || settings.productionOrigin;

/** A public page of the web site. Codes that are not given are left out of its address. */
function buildWebUrl(path: string, codes: Record<string, string | null | undefined> = {}): URL {
  const url = new URL(path, webOrigin);
  for (const [name, code] of Object.entries(codes)) if (code) url.searchParams.append(name, code);
  return url;
}

type EventLink = { eventUrl: string; trackingLink?: string | null; affiliateLink?: string | null };

export const buildEventUrl = ({ eventUrl, trackingLink, affiliateLink }: EventLink) =>
  buildWebUrl(`/e/${eventUrl}`, { t: trackingLink, a: affiliateLink });

export const buildAccountProfileUrl = (url: string, guestlistEventId?: string) =>
  buildWebUrl(getAccountProfileUrl({ url, guestlistEventId })).href;

export const buildGroupProfileUrl = (url: string) => buildWebUrl(getGroupProfileUrl({ url })).href;
export const buildPlaylistUrl = (slug: string) => buildWebUrl(`/c/${slug}`).href;
export const buildMultiSessionEventUrl = (url: string) => buildWebUrl(`/series/${url}`).href;
export const buildSignupUrl = (attributionId?: string | null) => buildWebUrl('/signup', { a: attributionId }).href;

export const buildGroupUrl = (groupId: string, section: string) => buildWebUrl(`/${section}/groups/${groupId}`);
export const buildWebEventDashboardUrl = (groupId: string, section: string, eventId: string) =>
  buildWebUrl(`/${section}/groups/${groupId}/events/${eventId}`);

export const EXPLORE_URL = `${getWebOrigins().production}/explore`;

/** The host that a browser will open for an http or https address, without "www.". */
export function parseDomain(url: string) {
  const address = /https?:.*/is.exec(url)?.[0] ?? '';
  return URL.canParse(address) ? new URL(address).host.replace(/^www\./, '') : undefined;
}

/** The host of anything that looks like an address, else the text itself. */
export function getUrlDomain(text: string): string {
  const trimmed = text.trim();
  return /^(?:https?:\/\/)?(?:[^/\n]+@)?(?:www\.)?([^:/?\n]+)/i.exec(trimmed)?.[1] ?? trimmed;
}

/** "rock-and-roll" gives rock & roll. */
export function slugToTitle(slug: string): string {
  const words = decode(slug).split('-');
  return words.map((word) => (word === 'and' ? '&' : word)).join(' ');
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
