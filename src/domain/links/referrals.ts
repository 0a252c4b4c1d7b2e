/** The query key of a Sharecut link, under which the device also keeps the last link's slug. */
export const SHARECUT_KEY = 'sc';

const SHARECUT_SLUG = /^sc-[\w-]+$/;

/** Whether a playlist's slug is that of a Sharecut referral playlist. */
export const isSharecutRefPath = (slug?: string | null): boolean => SHARECUT_SLUG.test(slug ?? '');

export const DEFAULT_SHARECUT_CTA = 'Turn Invites Into Income';
export const AFFILIATE_LINK_KEY_PREFIX = 'event-affiliate-link';
export const LATEST_AFFILIATE_EVENT_ID_KEY = 'latest-affiliate-event-id';

export const REFERRAL_PARAM_NAME = 'ref';

/** The kinds of invitation link: the key in the link, and what is recorded as the source of the invitation. */
export const REFERRAL_CONFIG = {
  affiliate: { key: 'a', invitedFrom: 'attendeeSharecut' },
  referral: { key: REFERRAL_PARAM_NAME, invitedFrom: 'referral' },
  sharecut: { key: SHARECUT_KEY, invitedFrom: 'vexoCreator' },
} as const;

export const REFERRAL_STATUS = {
  LIVE: 'LIVE',
  EXPIRED: 'EXPIRED',
  INVITED: 'INVITED',
  ACCOUNT_MADE: 'ACCOUNT_MADE',
  PREVIOUSLY_CREATED: 'PREVIOUSLY_CREATED',
} as const;
export const ReferralStatuses = Object.values(REFERRAL_STATUS);

export const ORGANIZER_REFERRAL_COOKIE_NAME = 'organizer_referral';
export const ORGANIZER_REFERRALS_SOURCE_COOKIE_NAME = 'organizer_referrals_source';

export const encodeAffiliateReferral = (id: string): string => `${REFERRAL_CONFIG.affiliate.key}=${id}`;
export const encodeReferralCode = (code: string): string => `${REFERRAL_CONFIG.referral.key}=${code}`;
export const encodeSharecutReferral = (id: string): string => `${REFERRAL_CONFIG.sharecut.key}=${id}`;

const INVITE_CODE = /^[\w-]{1,100}$/;

/** Reads what the functions above write. */
export function parseReferredBy(text: string) {
  const [key, value = ''] = text.split('=');
  const kind = Object.values(REFERRAL_CONFIG).find((config) => config.key === key);
  const inviteUrl = value.trim();
  return kind && INVITE_CODE.test(inviteUrl) ? { invitedFrom: kind.invitedFrom, inviteUrl } : undefined;
}
