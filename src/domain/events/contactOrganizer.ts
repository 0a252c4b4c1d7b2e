import { z } from 'zod';
import { NON_VEXO_URL } from '../fields';

export const MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH = 250;

export const contactOrganizerReasons = ['Questions about my ticket', 'Questions about the event', 'Other'] as const;

export const contactOrganizerSchema = z.object({
  reason: z.enum(contactOrganizerReasons),
  email: z.email(),
  fullName: z.string(),
  message: z
    .string()
    .max(MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH, {
      error: `Message cannot be longer than ${MAX_CONTACT_ORGANIZER_MESSAGE_LENGTH} characters`,
      abort: true, // looking for addresses in a very long text would take seconds
    })
    .refine((message) => !NON_VEXO_URL.test(message), 'Message cannot contain non-Vexo URLs'),
});
export type ContactOrganizerMessage = z.infer<typeof contactOrganizerSchema>;
