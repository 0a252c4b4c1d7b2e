import { z } from 'zod';

const LABEL = '[\\p{L}\\p{N}](?:[\\p{L}\\p{N}-]{0,61}[\\p{L}\\p{N}])?';
const WEB_ADDRESS = new RegExp(`^(?:https?://)?((?:${LABEL}\\.)+\\p{L}{2,63})(?:[/?#]\\S*)?$`, 'u');
const MAX_HOST_LENGTH = 253;

/** A host name with an optional path: no port, no user, no numeric address. */
export function isValidUrl(text: string): boolean {
  const host = WEB_ADDRESS.exec(text)?.[1];
  return host !== undefined && host.length <= MAX_HOST_LENGTH;
}

/** A web address as it is stored, with its "https://". Handles, e-mail addresses and other links are none. */
export function readWebAddress(text: string): string | undefined {
  const [scheme = ''] = /^https?:\/\//i.exec(text.trim()) ?? [];
  const address = (scheme.toLowerCase() || 'https://') + text.trim().slice(scheme.length);
  return isValidUrl(address) ? address : undefined;
}

export const webAddressSchema = (problem = 'Invalid URL') =>
  z
    .string()
    .refine(readWebAddress, problem)
    .transform((text) => readWebAddress(text) ?? text);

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
