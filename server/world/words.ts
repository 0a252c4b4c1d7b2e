/** Whether each word that was searched for stands somewhere in the text, in any letter case. */
export const hasEveryWord = (text: string, search: string) =>
  search
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.toLowerCase().includes(word));
