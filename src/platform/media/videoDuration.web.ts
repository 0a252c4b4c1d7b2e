/** A browser tells the length of a picked video in seconds. */
export const durationInMs = (duration: number) => Math.round(duration * 1000);
