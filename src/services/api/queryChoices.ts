/** What the caller of a shared query may choose. */
export type QueryChoices = {
  enabled?: boolean;
  staleTime?: number;
  refetchOnMount?: boolean | 'always';
  refetchInterval?: number | false;
  meta?: { handlesErrors?: boolean };
};

/** For reads that other people change, by buying tickets or asking to come: this phone isn't told. */
export const AT_EACH_VISIT = { refetchOnMount: 'always' } satisfies QueryChoices;
