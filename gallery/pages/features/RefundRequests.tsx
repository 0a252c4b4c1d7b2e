/*
 * Lets the refund sheets be opened by hand, with one button for each name in `sheets`. The page
 * itself holds what `RefundSheets` is given as `refund`: the sheet to open, a fixed `isSubmitting`
 * and two handlers.
 */
import { useState } from 'react';
import { RefundSheets } from '@/features/orders/refund/RefundSheets';
import type { RefundSheet } from '@/features/orders/refund/useRefundRequest';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

const sheets: RefundSheet[] = ['help', 'request', 'success', 'alreadyRequested'];

export function RefundRequests() {
  const report = useReport();
  // Undefined stands for no open sheet: it is the start value and what `close` puts back.
  const [openSheet, setOpenSheet] = useState<RefundSheet>();
  return (
    <Specimen name="the way to a refund">
      {sheets.map((sheet) => (
        <LegacyButton key={sheet} variant="dark" onPress={() => setOpenSheet(sheet)}>
          {sheet}
        </LegacyButton>
      ))}
      <RefundSheets
        order={{ groupName: 'Harbour Nights' }}
        refund={{
          openSheet,
          isSubmitting: false,
          close: () => setOpenSheet(undefined),
          // This handler reports the reason and notes as one text and leaves `openSheet` alone, so
          // 'success' has to be opened by its own button.
          handleSubmitRefund: (reason, notes) => report(`${reason}: ${notes}`),
        }}
      />
    </Specimen>
  );
}
