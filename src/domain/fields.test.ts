import type { z } from 'zod';
import { cleanSocialMediaHandle, safeCleanSocialMediaHandle, socialMediaSchemae } from './accounts/socialMedia';
import { contactOrganizerSchema } from './events/contactOrganizer';
import {
  bioSchema,
  ChangePasswordFormSchema,
  complexPasswordSchema,
  createTrackingLinkSchema,
  emailSchema,
  personNameSchema,
  usernameSchema,
} from './fields';

const firstIssue = (schema: z.ZodType, value: unknown) => schema.safeParse(value).error?.issues[0];

test.each([
  [usernameSchema, 'JohnDoe_1', 'johndoe_1'],
  [usernameSchema, '@JohnDoe ', 'johndoe'],
  [personNameSchema.shape.firstName, ' Jürgen ', 'Jürgen'],
  [personNameSchema.shape.lastName, ' ', ''],
  [bioSchema, ` ${'x'.repeat(158)} `, 'x'.repeat(158)],
  [createTrackingLinkSchema.shape.value, 'My-Link ', 'my-link'],
  [emailSchema, ' Ada@Example.com ', 'ada@example.com'],
  [complexPasswordSchema, 'Harbour-9-lights', 'Harbour-9-lights'],
  [complexPasswordSchema, 'four plain words in a row', 'four plain words in a row'],
])('a field accepts and tidies its text %#', (schema, typed, kept) => {
  expect(schema.parse(typed)).toBe(kept);
});

test.each([
  [usernameSchema, 'john doe', 'Letters, numbers, dashes, and underscores only.'],
  [personNameSchema.shape.firstName, ' ', 'Please enter a name.'],
  [usernameSchema, '', 'Username cannot be empty.'],
  [usernameSchema, 'x'.repeat(31), 'Usernames have a character limit of 30.'],
  [bioSchema, `${'x'.repeat(160)} `, "Bio's must be 160 characters or less."],
  [createTrackingLinkSchema.shape.value, 'my link', 'No special characters or whitespace please.'],
  [createTrackingLinkSchema.shape.value, '', 'Tracking link must be at least one character.'],
  [complexPasswordSchema, 'short', 'Password must be at least 8 characters'],
  [complexPasswordSchema, 'harbour9-', 'Your password must contain an uppercase letter.'],
])('a field refuses a text with its own message %#', (schema, typed, message) => {
  expect(firstIssue(schema, typed)?.message).toBe(message);
});

test('a changed password must be typed twice alike and differ from the old one', () => {
  const change = {
    currentPassword: 'Old-harbour-1',
    newPassword: 'New-harbour-1',
    confirmNewPassword: 'New-harbour-1',
  };
  expect(ChangePasswordFormSchema.safeParse(change).success).toBe(true);
  expect(firstIssue(ChangePasswordFormSchema, { ...change, confirmNewPassword: 'New-harbour-2' })).toMatchObject({
    path: ['confirmNewPassword'],
    message: 'The passwords must match.',
  });
  expect(firstIssue(ChangePasswordFormSchema, { ...change, currentPassword: change.newPassword })).toMatchObject({
    path: ['newPassword'],
    message: 'New password cannot be the same as the current password.',
  });
});

test.each([
  ['instagram', ' @Harbour.NYC ', 'Harbour.NYC'],
  ['instagram', 'https://www.instagram.com/harbour.nyc/?igsh=a1', 'harbour.nyc'],
  ['instagram', 'harbour nights', undefined],
  ['instagram', 'example.com/harbour', undefined],
  ['twitter', 'x.com/harbour', 'harbour'],
  ['twitter', 'https://mobile.twitter.com/harbour?s=20', 'harbour'],
  ['linkedIn', 'linkedin.com/in/ada', 'https://www.linkedin.com/in/ada'],
  ['linkedIn', 'https://de.linkedin.com/in/jürgen-m', 'https://www.linkedin.com/in/jürgen-m'],
  ['linkedIn', '@ada', undefined],
] as const)('on %s, "%s" is %s', (platform, typed, stored) =>
  expect(socialMediaSchemae[platform].safeParse(typed).data).toBe(stored),
);

test('social media handles are cut to the plain name', () => {
  expect(cleanSocialMediaHandle('@Some.User', 'instagram')).toBe('some.user');
  expect(cleanSocialMediaHandle('https://www.linkedin.com/in/Ada-Harbour/?trk=1', 'linkedIn')).toBe(
    'https://www.linkedin.com/in/ada-harbour/',
  );
  expect(() => cleanSocialMediaHandle('')).toThrow('Invalid social media handle: ');
  expect(() => cleanSocialMediaHandle('some.user', 'twitter')).toThrow(
    'Invalid social media handle for platform twitter: some.user',
  );
  expect(safeCleanSocialMediaHandle('Not a handle')).toBe('Not a handle');
});

describe('a message to an organizer', () => {
  const accepts = (message: string) =>
    contactOrganizerSchema.safeParse({ reason: 'Other', email: 'ada@example.com', fullName: '', message }).success;

  test('has at most 250 characters', () => {
    expect(accepts('x'.repeat(250))).toBe(true);
    expect(accepts('x'.repeat(251))).toBe(false);
  });

  test('is not searched when it is too long, which would take seconds', () => {
    const { error } = contactOrganizerSchema.shape.message.safeParse('a.'.repeat(20_000));
    expect(error?.issues).toMatchObject([{ code: 'too_big' }]);
  });

  test.each([
    'See example.com',
    'See Example.Com',
    'https://www.Example.Club/a',
    'https://ada@example.com',
    'ada@example.com/login',
    'sub.vexo.test',
  ])('names no outside address: %s', (message) => expect(accepts(message)).toBe(false));

  test.each([
    'At 7.30 p.m., e.g. at the door',
    'Is it $12.50?',
    "We'll be late.Sorry!",
    'Write to ada@example.com, or to ada.o@mail.example.com.',
    "It's 'ada@example.com', [o'neil@example.com] or “jürgen@example.com”…",
  ])('may hold dots: %s', (message) => expect(accepts(message)).toBe(true));

  test('says which words are taken for an address', () => {
    const { error } = contactOrganizerSchema.shape.message.safeParse('We are late.sorry');
    expect(error?.issues[0].message).toBe('Message cannot contain non-Vexo URLs: late.sorry');
  });

  test('may name our own web site, and nothing that only looks like it', () => {
    jest.isolateModules(() => {
      require('./origins').setWebOrigins({ production: 'https://www.vexo.test' });
      const { NON_VEXO_URL } = require('./fields');
      for (const own of ['vexo.test', 'www.vexo.test', 'https://www.vexo.test/e/neon-harbour']) {
        expect(own).not.toMatch(NON_VEXO_URL);
      }
      for (const other of ['sub.vexo.test', 'vexo.test.example.com', 'notvexo.test', 'VEXO.TEST', 'vexo.testing']) {
        expect(other).toMatch(NON_VEXO_URL);
      }
    });
  });
});
