export function onAppLeaves(listener: () => void): () => void {
  const whenHidden = () => document.hidden && listener();
  globalThis.addEventListener?.('pagehide', listener);
  globalThis.document?.addEventListener('visibilitychange', whenHidden);
  return () => {
    globalThis.removeEventListener?.('pagehide', listener);
    globalThis.document?.removeEventListener('visibilitychange', whenHidden);
  };
}
