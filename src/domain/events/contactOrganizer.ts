import { z } from 'zod';
import { emailSchema, findOutsideAddress } from '../fields';

export const MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH = 250;

export const contactOrganizerReasons = ['Questions about my ticket', 'Questions about the event', 'Other'] as const;

/** It tells which words are taken for an address: with a blank after the full stop they would be none. */
const withoutOutsideAddress = (problem: string) =>
  z.string().superRefine((text, context) => {
    const address = findOutsideAddress(text);
    if (address) context.addIssue(`${problem}: ${address}`);
  });

export const contactOrganizerSchema = z.object({
  reason: z.enum(contactOrganizerReasons),
  email: emailSchema,
  // The organizer reads the name beside the message, so what a message may not hold has no place in it either.
  fullName: z
    .string()
    .max(200, { error: 'That name is too long.', abort: true })
    .pipe(withoutOutsideAddress('Your name cannot contain non-Vexo URLs')),
  message: z
    .string()
    .max(MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH, {
      error: `Message cannot be longer than ${MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH} characters`,
      abort: true, // looking for addresses in a very long text would take seconds
    })
    .pipe(withoutOutsideAddress('Message cannot contain non-Vexo URLs')),
});
export type ContactOrganizerMessage = z.infer<typeof contactOrganizerSchema>;
