/**
 * Defines what may be stored and under which keys; the checks word a fault without quoting the
 * input, so that the text can go into a report.
 */
export type SecureStoreValue = string | number | boolean;
export type SecureStoreItem = { value: SecureStoreValue; expiry: number };

/**
 * Finite, so that it survives JSON, where Infinity would turn into null.
 */
export const NEVER = Number.MAX_SAFE_INTEGER;

export function findKeyFault(key: string) {
  if (!key) return 'Key cannot be empty';
  if (key.length > 100) return 'Key cannot exceed 100 characters';
  if (!/^[\w-]+$/.test(key)) return 'Key can only contain alphanumeric characters, underscores, and hyphens';
}

export function findValueFault(value: unknown) {
  if (typeof value === 'boolean') return;
  if (typeof value === 'string') return value ? undefined : 'String value cannot be empty';
  if (typeof value === 'number') return Number.isFinite(value) ? undefined : 'Number must be finite';
  return 'Value must be a text, a number or a boolean';
}

export function findItemFaults(item: unknown) {
  // JSON may hold null or a bare number: both end up with two faults instead of an exception.
  const { value, expiry } = (item ?? {}) as Partial<SecureStoreItem>;
  const expiryFault = typeof expiry === 'number' && expiry > 0 ? undefined : 'Expiry must be a positive number';
  return [findValueFault(value), expiryFault].filter((fault) => fault !== undefined);
}
