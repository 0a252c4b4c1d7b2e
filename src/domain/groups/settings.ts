import { z } from 'zod';
import { socialMediaSchemae } from '../accounts/socialMedia';
import { isAbsoluteUrl } from '../links/webAddresses';

export const groupIdentitySchema = z.object({
  name: z.string().min(1, 'Name is required'),
  url: z
    .string()
    .min(1, 'Profile URL is required')
    .regex(/^[a-z0-9-]*$/, 'Profile URL must only contain lowercase letters, numbers, and dashes'),
});

export const groupSocialsSchema = z.object({
  instagram: socialMediaSchemae.instagram,
  twitter: socialMediaSchemae.twitter,
  linkedIn: z.literal('').or(socialMediaSchemae.linkedIn),
  website: z.string().refine((text) => text === '' || isAbsoluteUrl(text), 'Invalid URL'),
});
