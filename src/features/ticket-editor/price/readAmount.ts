/** The number in a typed amount, if it is one. A comma counts as the point, and a last point doesn't count. */
export function readAmount(text: string) {
  const plain = text.replace(',', '.').replace(/\s/g, '');
  return /^(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : undefined;
}
