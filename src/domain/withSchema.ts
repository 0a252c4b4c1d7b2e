import { z } from 'zod';

/** Validates a record, or every record of a list, and fails with the paths of all faults. */
export function withSchema<T extends z.ZodType>(data: unknown[], schema: T): z.output<T>[];
export function withSchema<T extends z.ZodType>(data: unknown, schema: T): z.output<T>;
export function withSchema(data: unknown, schema: z.ZodType) {
  const result = (Array.isArray(data) ? z.array(schema) : schema).safeParse(data);
  if (result.success) return result.data;
  const paths = result.error.issues.map(({ path }) => `"${path.join('.')}"`);
  throw new Error(`Failed validation: Invalid data at paths: ${paths.join(', ')}`);
}
