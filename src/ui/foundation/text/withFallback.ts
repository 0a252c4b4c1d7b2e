/** The name of a family, and in a browser also of the face that stands in until the family has loaded. */
export const withFallback = (family: string) => family;
