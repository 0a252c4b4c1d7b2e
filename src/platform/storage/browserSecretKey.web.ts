let secretKey: Promise<CryptoKey | null> | undefined;

/** The browser's own encryption key: it can be used, but not read, by scripts. Null where there can be none. */
export function openSecretKey() {
  secretKey ??= findOrMakeKey().catch(() => null);
  return secretKey;
}

async function findOrMakeKey() {
  if (typeof indexedDB === 'undefined' || !globalThis.crypto?.subtle) return null;
  const [database, made] = await Promise.all([
    openDatabase(),
    crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']),
  ]);
  // One transaction, so that two tabs that start together agree on the first key.
  const store = database.transaction('keys', 'readwrite').objectStore('keys');
  const found = await answerOf<unknown>(store.get('session'));
  if (found instanceof CryptoKey) return found;
  await answerOf(store.put(made, 'session'));
  return made;
}

function openDatabase() {
  const request = indexedDB.open('com.vexo.auth', 1);
  request.onupgradeneeded = () => request.result.createObjectStore('keys');
  return answerOf(request);
}

function answerOf<Result>(request: IDBRequest<Result>) {
  return new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
