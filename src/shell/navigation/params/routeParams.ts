import { useMemo } from 'react';
import { z } from 'zod';
import { useOwnParams } from '@/services/navigation/useOwnParams';

export type RawParams = ReturnType<typeof useOwnParams>;

/**
 * Reads the parameters of the screen's own route. A reader that also depends on an address gets it as `path`.
 * The result is the same object until one of these changes.
 */
export function useRouteParams<Params>(read: (raw: RawParams, path: string) => Params, path = ''): Params {
  // The router makes a new record at each draw, but queries and effects depend on the result: compare it as a text.
  const text = JSON.stringify(useOwnParams());
  return useMemo(() => read(JSON.parse(text), path), [text, path, read]);
}

/** Checks a route's parameters with a schema. If they don't fit it throws, and the error screen shows. */
export const readStrictly =
  <Params>(schema: z.ZodType<Params>, message: string) =>
  (raw: RawParams): Params => {
    const result = schema.safeParse(raw);
    if (!result.success) throw new Error(message);
    return result.data;
  };

/** The reader of a route whose parameters must fit a schema. */
export function strictParams<Params>(schema: z.ZodType<Params>, message: string) {
  const read = readStrictly(schema, message);
  return () => useRouteParams(read);
}

/** "true" or "false" in an address. Another text is a fault with a message of its own. */
export const booleanText = (name: string) =>
  z.string().transform((text) => {
    if (text !== 'true' && text !== 'false') throw new Error(`Invalid ${name}`);
    return text === 'true';
  });
