import { z } from 'zod';

/** "true" or "false" in an address. Another text is a fault with a message of its own. */
export const booleanText = (name: string) =>
  z.string().transform((text) => {
    if (text !== 'true' && text !== 'false') throw new Error(`Invalid ${name}`);
    return text === 'true';
  });
