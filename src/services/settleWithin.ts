/** Waits for `promise`, but not for long and never in vain: a failure or a late answer gives undefined. */
export function settleWithin<Result>(milliseconds: number, promise: Promise<Result>) {
  return new Promise<Result | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    promise
      .catch(() => undefined)
      .then((result) => {
        clearTimeout(timer);
        resolve(result);
      });
  });
}
