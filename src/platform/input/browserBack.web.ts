export function onBrowserBack(listener: () => void) {
  globalThis.addEventListener?.('popstate', listener);
  return () => globalThis.removeEventListener?.('popstate', listener);
}

export const closeModalOnBrowserBack = () =>
  onBrowserBack(() => document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })));
