/** A browser's entries are encrypted in the same way, and may be large. */
export { secureStore as sealedStore } from './secureStore.web';
