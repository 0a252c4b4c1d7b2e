const LABEL = '[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?';
const WEB_ADDRESS = new RegExp(`^(?:https?://)?((?:${LABEL}\\.)+[A-Za-z]{2,63})(?:[/?]\\S*)?$`);
const MAX_HOST_LENGTH = 253;

/** A host name with an optional path: no port, no user, no numeric address. */
export function isValidUrl(text: string): boolean {
  const host = WEB_ADDRESS.exec(text)?.[1];
  return host !== undefined && host.length <= MAX_HOST_LENGTH;
}

const SCHEME_AND_START = /^[a-z][a-z0-9+.-]*:(?:\/\/[^\s/?#]+(?:[/?#]|$)|[^\s/])/i;

/** Any scheme counts. Some platforms' URL parsers take a blank in the host, or every text, so a pattern decides too. */
export const isAbsoluteUrl = (text: string) => SCHEME_AND_START.test(text.trim()) && URL.canParse(text);

export function prependHttpsProtocolIfMissing(
  text: string,
  { protocol = 'https://', toLowerCase = false }: { protocol?: string; toLowerCase?: boolean } = {},
): string {
  const link = toLowerCase ? text.trim().toLowerCase() : text.trim();
  return link.includes('://') ? link : protocol + link;
}
