import { z } from 'zod';
import { readWebAddress } from '../links/webAddresses';

const LINKED_IN = 'https://www.linkedin.com';

export const instagramRegex = /^@?[a-zA-Z0-9._]{0,30}$/;
export const twitterRegex = /^@?[a-zA-Z0-9_]{0,15}$/;
export const linkedInRegex = /^https:\/\/(www\.)?linkedin\.com\/(in|company)\/[\p{L}\p{N}_.%-]{3,}\/?(\?=)?.*$/u;

/** People type a handle with or without its "@", or paste the address of their profile. */
const handleSchema = (site: string, pattern: RegExp) => {
  const profile = new RegExp(`^(?:https?://)?(?:\\w+\\.)?${site}/([^/?#]*).*$`, 'i');
  return z
    .string()
    .transform((text) => text.trim().replace(profile, '$1').replace(/^@/, ''))
    .pipe(z.string().regex(pattern, 'Invalid username'));
};

export const socialMediaSchemae = {
  instagram: handleSchema('instagram\\.com', instagramRegex),
  twitter: handleSchema('(?:x|twitter)\\.com', twitterRegex),
  linkedIn: z
    .string()
    // Each country and each phone has a LinkedIn of its own, with the same profiles.
    .transform((text) => readWebAddress(text)?.replace(/^https?:\/\/(?:\w+\.)?linkedin\.com/i, LINKED_IN) ?? text)
    .pipe(
      z
        .string()
        .regex(
          linkedInRegex,
          'Invalid URL. Use an address like https://linkedin.com/in/[username] or https://www.linkedin.com/company/[company-name]',
        ),
    ),
};
type SocialMediaPlatform = keyof typeof socialMediaSchemae;

/** The plain handle, without "@" and without what follows a "?". Fails for a text that no platform takes. */
export function cleanSocialMediaHandle(handle: string, platform?: SocialMediaPlatform): string {
  const schemas = platform ? [socialMediaSchemae[platform]] : Object.values(socialMediaSchemae);
  const read = schemas.map((schema) => schema.safeParse(handle)).find(({ success }) => success)?.data;
  if (!read) throw new Error(`Invalid social media handle${platform ? ` for platform ${platform}` : ''}: ${handle}`);
  return read.toLowerCase().replace(/\?.*$/s, '');
}

/** The plain handle; a text that no platform takes comes back as it is. */
export function safeCleanSocialMediaHandle(handle: string, platform?: SocialMediaPlatform): string {
  try {
    return cleanSocialMediaHandle(handle, platform);
  } catch {
    return handle;
  }
}
