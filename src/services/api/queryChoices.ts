/** What the caller of a shared query may choose. */
export type QueryChoices = {
  enabled?: boolean;
  staleTime?: number;
  refetchOnMount?: boolean | 'always';
  refetchInterval?: number | false;
  meta?: { handlesErrors?: boolean };
};
