// A browser that refuses all storage throws as soon as the app or a library names it. The page then remembers by itself.
for (const name of ['localStorage', 'sessionStorage'] as const) {
  try {
    void globalThis[name];
  } catch {
    Object.defineProperty(globalThis, name, { value: makeStorage() });
  }
}

function makeStorage(): Storage {
  const entries = new Map<string, string>();
  return {
    get length() {
      return entries.size;
    },
    key: (index) => [...entries.keys()][index] ?? null,
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, text) => void entries.set(key, text),
    removeItem: (key) => void entries.delete(key),
    clear: () => entries.clear(),
  };
}

export {};
