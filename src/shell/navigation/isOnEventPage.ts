/** Whether a path is that of an event page: the full one or the short one. */
export const isOnEventPage = (path: string) => path.startsWith('/e/') || path.startsWith('/f/');
