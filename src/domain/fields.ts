import { z } from 'zod';
import { MIN_PASSWORD_LENGTH, testPasswordStrength } from './accounts/passwordStrength';
import { getWebOrigins } from './origins';

/** An e-mail address as it is stored and compared: phones begin it with a capital and end it with a blank. */
export const readEmail = (refusal: string) =>
  z.string().trim().toLowerCase().pipe(z.email(refusal).max(254, 'This e-mail address is too long.'));

export const emailSchema = readEmail('Please enter a valid email.');

export const passwordSchema = z
  .string()
  .min(MIN_PASSWORD_LENGTH, `Passwords must be at least ${MIN_PASSWORD_LENGTH} characters.`);

export const complexPasswordSchema = z
  .string()
  .min(MIN_PASSWORD_LENGTH, `Password must be at least ${MIN_PASSWORD_LENGTH} characters`)
  .superRefine((password, context) => {
    const { isStrong, missing } = testPasswordStrength(password);
    if (!isStrong) context.addIssue({ code: 'custom', message: `Your password must ${missing.join(', ')}.` });
  });

export const ChangePasswordFormSchema = z
  .object({
    currentPassword: passwordSchema,
    newPassword: complexPasswordSchema,
    confirmNewPassword: passwordSchema,
  })
  .refine(({ newPassword, confirmNewPassword }) => newPassword === confirmNewPassword, {
    message: 'The passwords must match.',
    path: ['confirmNewPassword'],
  })
  .refine(({ currentPassword, newPassword }) => currentPassword !== newPassword, {
    message: 'New password cannot be the same as the current password.',
    path: ['newPassword'],
  });

const nameSchema = z.string().trim().max(50, 'Names have a character limit of 50.');

/** Not everybody has a last name. */
export const personNameSchema = z.object({
  firstName: nameSchema.min(1, 'Please enter a name.'),
  lastName: nameSchema,
});

export const usernameSchema = z
  .string()
  .trim()
  .overwrite((text) => text.replace(/^@/, ''))
  .min(1, 'Username cannot be empty.')
  .max(30, 'Usernames have a character limit of 30.')
  .toLowerCase()
  .regex(/^[a-z0-9-_]+$/, 'Letters, numbers, dashes, and underscores only.');

export const bioSchema = z.string().max(160, "Bio's must be 160 characters or less.").trim().optional();

export const groupUrlSchema = z
  .string()
  .min(1, 'Group url cannot be empty.')
  .regex(/^[a-z0-9-]+$/, 'Group url can only contain lowercase letters,numbers, and dashes.');

export const createTrackingLinkSchema = z.object({
  value: z
    .string()
    .trim()
    .min(1, 'Tracking link must be at least one character.')
    .regex(/^[a-zA-Z0-9-]+$/, 'No special characters or whitespace please.')
    .toLowerCase(),
  eventId: z.string(),
  groupId: z.string().optional(),
});

/** What web clients write into an address for a missing value. */
export const UNDEFINED_AS_STRING = 'undefined';

export const zStrUndefined = z
  .string()
  .optional()
  .transform((text) => (text === UNDEFINED_AS_STRING ? undefined : text));

const ownDomain = new URL(getWebOrigins().production).hostname.replace(/^www\./, '').replaceAll('.', '\\.');

const WITH_SCHEME = '(?:https?://|www\\.)[a-zA-Z0-9.-]+\\.[a-zA-Z]{2,}';
// In "late.Sorry" and "St.John" a capital tells that somebody has left out a blank.
const BARE = '[a-zA-Z0-9.-]+\\.(?:[a-z]{2,}|[A-Z]{2,}|Com|Net|Org)';

/** Finds an address of another web site. That of an e-mail address counts as one. */
export const NON_VEXO_URL = new RegExp(
  `\\b(?=\\w)(?!(?:https?://)?(?:www\\.)?${ownDomain}\\b)(?:${WITH_SCHEME}|${BARE})\\S*\\b`,
);

const EMAIL_ADDRESS = /(^|[\s([<,;:"“‘'])[\p{L}\d_.+'’-]+@[\w-]+(?:\.[\w-]+)+(?=$|[\s)\]>,;:!?."”’'…])/gu;

/** The first address of another web site in a text. E-mail addresses are none. */
export const findOutsideAddress = (text: string): string | undefined =>
  NON_VEXO_URL.exec(text.replace(EMAIL_ADDRESS, '$1'))?.[0];

export const nonVexoUrlSchema = z.string().regex(NON_VEXO_URL);
