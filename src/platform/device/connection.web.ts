/** TanStack Query hears of a browser's connection by itself. */
export const watchConnection = (_listener: (isConnected: boolean) => void) => () => {};
