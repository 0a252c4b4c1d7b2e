/** A phone refuses no storage. */
export {};
