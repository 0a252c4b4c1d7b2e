/** Whether a page lets itself be shown inside the app. On a phone every page does. */
export const fitsWebView = (_address: string): boolean => true;
