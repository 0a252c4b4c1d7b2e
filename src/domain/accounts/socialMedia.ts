import { z } from 'zod';

export const instagramRegex = /^@?[a-zA-Z0-9._]{0,30}$/;
export const twitterRegex = /^@?[a-zA-Z0-9_]{0,15}$/;
export const linkedInRegex = /^https:\/\/(www\.)?linkedin\.com\/(in|company)\/[a-zA-Z0-9_.-]{5,30}\/?(\?=)?.*$/;

export const socialMediaSchemae = {
  instagram: z.string().regex(instagramRegex, 'Invalid username'),
  twitter: z.string().regex(twitterRegex, 'Invalid username'),
  linkedIn: z
    .url()
    .regex(
      linkedInRegex,
      'Invalid URL. Use an address like https://linkedin.com/in/[username] or https://www.linkedin.com/company/[company-name]',
    ),
};
type SocialMediaPlatform = keyof typeof socialMediaSchemae;

/** The plain handle, without "@" and without what follows a "?". Fails for a text that no platform takes. */
export function cleanSocialMediaHandle(handle: string, platform?: SocialMediaPlatform): string {
  const schemas = platform ? [socialMediaSchemae[platform]] : Object.values(socialMediaSchemae);
  if (!handle || !schemas.some((schema) => schema.safeParse(handle).success)) {
    throw new Error(`Invalid social media handle${platform ? ` for platform ${platform}` : ''}: ${handle}`);
  }
  return handle.toLowerCase().trim().replace(/^@/, '').replace(/\?.*$/s, '');
}

/** The plain handle; a text that no platform takes comes back as it is. */
export function safeCleanSocialMediaHandle(handle: string, platform?: SocialMediaPlatform): string {
  try {
    return cleanSocialMediaHandle(handle, platform);
  } catch {
    return handle;
  }
}
