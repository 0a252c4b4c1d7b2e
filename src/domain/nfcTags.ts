export enum NFCTagType {
  ORDER_ID = 'order',
  MEMBERSHIP = 'membership',
  UNKNOWN = 'unknown',
}

/** `id` is the tag's serial number, `texts` are its text and address records. */
export type NFCTag = { id: string; texts: string[] };

export const parseText = ({ texts }: NFCTag): string | undefined => texts.map((text) => text.trim()).find(Boolean);

/** Our tags hold "vexo:order:" or "vexo:membership:", followed by their data. */
export function analyzeNFCTagContent(text: string): { type: NFCTagType; data?: string } {
  const [, type, data] = /^vexo:(order|membership):(.*)$/.exec(text) ?? [];
  return type ? { type: type as NFCTagType, data } : { type: NFCTagType.UNKNOWN };
}

/** The membership tags that the browser's reader offers and that the local server has issued. */
export const SAMPLE_MEMBERSHIP_TAGS = {
  good: { serial: '04A1B2C3D4E580', payload: 'HN-0042' },
  lapsed: { serial: '04F6E5D4C3B280', payload: 'HN-0007' },
};
