import type { ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

export type TicketScanningState = 'recentlyScanned' | 'scanned' | 'future' | 'expired' | 'ready';

type Ticket = { _id: string; scanned: boolean; validFrom?: string; validTo?: string };

export function getScanningState(
  { _id, scanned, validFrom, validTo }: Ticket,
  recentlyScannedIds: readonly string[],
  now: Date,
): TicketScanningState {
  if (recentlyScannedIds.includes(_id)) return 'recentlyScanned';
  if (scanned) return 'scanned';
  if (validFrom && now < new Date(validFrom)) return 'future';
  return validTo && now > new Date(validTo) ? 'expired' : 'ready';
}

export const SCANNING_STATE_LOOKS: Record<TicketScanningState, { text: string; tag: ParagraphVariant; color: string }> =
  {
    recentlyScanned: { text: 'Scanned', tag: 'success', color: Colors.success },
    scanned: { text: 'Scanned', tag: 'greyLight', color: Colors.greyLight },
    future: { text: 'Not ready to scan', tag: 'greyLight', color: Colors.greyLight },
    expired: { text: 'Expired', tag: 'tertiary', color: Colors.tertiary },
    ready: { text: 'Ready to scan', tag: 'secondary', color: Colors.blue },
  };

export const getScanningStateColor = (state: TicketScanningState) => SCANNING_STATE_LOOKS[state].color;

export const getTextFromTicketState = (state: TicketScanningState) => SCANNING_STATE_LOOKS[state].text;
