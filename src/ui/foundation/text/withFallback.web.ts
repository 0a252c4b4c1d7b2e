/** A family loads when a text first uses it. Until then the browser would choose one with serifs. */
export const withFallback = (family: string) => `${family}, NHGText-Roman`;
