/** For a mutation's own `onSuccess`: makes a failure of an answer that says no, so that `onError` runs. */
export function demandSuccess({ success }: { success: boolean }) {
  if (!success) throw new Error('The server did not carry this out');
}
