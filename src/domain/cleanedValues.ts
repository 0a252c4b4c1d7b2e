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
