import { z } from 'zod';
import { socialMediaSchemae } from '../accounts/socialMedia';
import { orEmpty } from '../cleanedValues';
import { webAddressSchema } from '../links/webAddresses';

export const groupIdentitySchema = z.object({
  name: z.string().trim().min(1, 'Name is required'),
  url: z
    .string()
    .trim()
    .toLowerCase()
    .min(1, 'Profile URL is required')
    .regex(/^[a-z0-9-]*$/, 'Profile URL must only contain lowercase letters, numbers, and dashes'),
});

export const groupSocialsSchema = z.object({
  instagram: socialMediaSchemae.instagram,
  twitter: socialMediaSchemae.twitter,
  linkedIn: orEmpty(socialMediaSchemae.linkedIn),
  website: orEmpty(webAddressSchema()),
});
