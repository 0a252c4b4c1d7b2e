/** The browser's secure store encrypts too and has room for large entries, so it serves here as well. */
export { secureStore as sealedStore } from './secureStore.web';
