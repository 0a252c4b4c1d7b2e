/** Every paged procedure names its next page in the same way. The last page names none, or an empty one. */
export const getNextPageParam = <Cursor>({ nextCursor }: { nextCursor?: Cursor }) => nextCursor || undefined;
