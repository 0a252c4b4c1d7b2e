import { z } from 'zod';

/** An empty text means "explicitly empty", which is null; an absent one stays absent. */
export const zNullishCleanedString = z
  .string()
  .transform((text) => text || null)
  .nullish();

export const zIntegerGteZero = z
  .int()
  .min(0)
  .transform((number) => number || null);

export const zOptionalBoolean = z.boolean().default(false);

/** The schema for a field that may also stay empty. A union would tell people of its other half. */
export const orEmpty = (schema: z.ZodType<string, string>) =>
  z.string().transform((text, context) => {
    if (!text.trim()) return '';
    const read = schema.safeParse(text);
    if (read.success) return read.data;
    context.addIssue(read.error.issues[0].message);
    return z.NEVER;
  });
