/** Puts a timeout on `promise`, and never fails: a failure or a late answer gives undefined. */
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
