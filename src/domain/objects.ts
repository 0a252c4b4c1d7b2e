import { dequal } from 'dequal';

type WithoutNulls<T> = T extends Date | ((...args: never[]) => unknown)
  ? T
  : T extends (infer Item)[]
    ? WithoutNulls<Item>[]
    : T extends object
      ? { [Key in keyof T]: WithoutNulls<Exclude<T[Key], null>> | (null extends T[Key] ? undefined : never) }
      : T;

const isPlainObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** A copy without the fields that are null, at every depth: schemas want an unset optional field to be absent. */
export function transformNullToUndefined<T>(value: T): WithoutNulls<T> {
  if (Array.isArray(value)) return value.map(transformNullToUndefined) as WithoutNulls<T>;
  if (!isPlainObject(value)) return value as WithoutNulls<T>;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, transformNullToUndefined(field)])) as WithoutNulls<T>;
}

type Defined<Fields> = { [Name in keyof Fields]?: Exclude<Fields[Name], undefined> };

/** Leaves out undefined fields, which would erase known ones when an edit is spread over a record. */
export const definedFields = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Defined<Fields>;

/** The value without its empty parts: null, false, empty texts and empty lists. */
function withoutEmptyParts(value: unknown): unknown {
  if (Array.isArray(value)) return value.length ? Array.from(value, withoutEmptyParts) : undefined;
  if (!value || typeof value !== 'object') return value || value === 0 ? value : undefined;
  const fields = Object.entries(value)
    .map(([name, field]) => [name, withoutEmptyParts(field)])
    .filter(([, field]) => field !== undefined);
  return fields.length ? Object.fromEntries(fields) : undefined;
}

/** Whether two values differ only in how they say "nothing": by null, false, an absent field or an empty text. */
export const saysTheSame = (one: unknown, other: unknown) => dequal(withoutEmptyParts(one), withoutEmptyParts(other));
