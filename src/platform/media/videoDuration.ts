/** The length of a picked video in milliseconds. */
export const durationInMs = (duration: number) => duration;
