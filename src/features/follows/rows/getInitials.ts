/** The initials of the first two words, by whole characters: an emoji takes two places in a text. */
export const getInitials = (name: string) =>
  name
    .split(' ', 2)
    .map(([first = '']) => first)
    .join('')
    .toUpperCase();
