/** For a mutation's own `onSuccess`: what it throws goes to `onError`, so that a no is never taken for done. */
export function demandSuccess({ success }: { success: boolean }) {
  if (!success) throw new Error('The server did not carry this out');
}
