/** Every paged procedure names its next page in the same way. */
export const getNextPageParam = <Cursor>({ nextCursor }: { nextCursor?: Cursor }) => nextCursor;
