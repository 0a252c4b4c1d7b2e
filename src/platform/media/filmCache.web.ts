/** A browser keeps films as it likes. */
export const limitFilmCache = () => {};
