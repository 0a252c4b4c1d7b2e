/**
 * Remembers what was made last, up to so many bytes: anybody can ask for ever new faces, maps and sizes.
 * What failed is not remembered.
 */
export function createRecent<Value>(maxBytes: number, sizeOf: (value: Value) => number) {
  const entries = new Map<string, { value: Promise<Value>; size: number }>();
  let total = 0;

  function forget(key: string) {
    total -= entries.get(key)?.size ?? 0;
    entries.delete(key);
  }

  function get(key: string) {
    const entry = entries.get(key);
    if (!entry) return undefined;
    entries.delete(key); // the newest stands last
    entries.set(key, entry);
    return entry.value;
  }

  function keep(key: string, value: Promise<Value>) {
    const entry = { value, size: 0 };
    forget(key);
    entries.set(key, entry);
    const weigh = (made: Value) => {
      if (entries.get(key) !== entry) return;
      entry.size = sizeOf(made);
      total += entry.size;
      for (const oldest of entries.keys()) if (total > maxBytes) forget(oldest);
    };
    value.then(weigh, () => forget(key));
    return value;
  }

  return { get, keep };
}
