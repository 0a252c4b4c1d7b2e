/** What the caller of a shared query may choose. */
export type QueryChoices = {
  enabled?: boolean;
  staleTime?: number;
  refetchOnMount?: boolean | 'always';
  refetchInterval?: number | false;
  meta?: { handlesErrors?: boolean };
};

/** For what others do on their phones without a word to this one: they buy tickets, and ask to come. */
export const AT_EACH_VISIT = { refetchOnMount: 'always' } satisfies QueryChoices;
