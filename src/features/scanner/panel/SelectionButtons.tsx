import { useEffect } from 'react';
import { pluralize } from '@/domain/text';
import type { TicketScanningState } from '@/features/org-orders/getScanningState';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';

interface SelectAllProps {
  selectedTickets: string[];
  markAllOrSubmit: () => void;
  numberOfRecentlyScanned: number;
  stateOfUnscannedTickets: TicketScanningState[];
  loading?: boolean;
}

/** Selects what is ready, then checks it in, then tells the verdict. */
export function SelectAllButton({ markAllOrSubmit, loading = false, ...situation }: SelectAllProps) {
  const { label, variant, feel } = describe(situation);

  useEffect(() => {
    if (feel === 'error') haptic('error');
  }, [feel]);

  const press = () => {
    if (!feel) return;
    markAllOrSubmit();
    haptic(feel);
  };

  return (
    <LegacyButton variant={variant} loading={loading} aria-live="polite" onPress={press}>
      {label}
    </LegacyButton>
  );
}

function describe({
  selectedTickets,
  numberOfRecentlyScanned: scanned,
  stateOfUnscannedTickets,
}: Omit<SelectAllProps, 'markAllOrSubmit'>) {
  const ready = stateOfUnscannedTickets.filter((state) => state === 'ready').length;
  if (scanned) return { label: `${scanned} ${pluralize('ticket', scanned)} scanned`, variant: 'success' } as const;
  // Success is felt with the server's answer: another door may have been faster.
  if (selectedTickets.length) return { label: 'Scan', variant: 'gold', feel: 'medium' } as const;
  if (!ready) return { label: 'No available tickets', variant: 'grey', feel: 'error' } as const;
  const label = `Select${ready > 1 ? ' all' : ''} available ${pluralize('ticket', ready)}`;
  return { label, variant: 'gold', feel: 'medium' } as const;
}

type ClearProps = { selectedTickets: string[]; clearOrCancel: () => void };

export function ClearButton({ selectedTickets, clearOrCancel }: ClearProps) {
  const press = () => {
    clearOrCancel();
    haptic('medium');
  };
  return (
    <LegacyButton variant="outline" onPress={press}>
      {selectedTickets.length ? 'Clear selection' : 'Cancel'}
    </LegacyButton>
  );
}
