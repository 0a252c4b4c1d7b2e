import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { readPhoneNumber } from '@/domain/phone';
import { type AccountSearchResult, useSearchForAccounts } from '@/services/api/data/useSearchForAccounts';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

export type TransferRecipient =
  (AccountSearchResult & { needsInvite: false }) | { needsInvite: true; phoneNumber: string };

/** Who stands behind a typed number. An account is chosen at once, an invitation only by a press. */
export function useRecipient(typed: string) {
  const settled = useDebouncedValue(typed);
  const phoneNumber = readPhoneNumber(settled) ?? '';
  const enabled = !!phoneNumber;
  const search = useSearchForAccounts({ phone: phoneNumber, limit: 1 }, { enabled });
  const { data, isFetching } = search;
  const account = enabled ? data?.accounts[0] : undefined;

  const [pressed, setPressed] = useState<{ phoneNumber: string; isSelected: boolean }>();
  if (pressed && pressed.phoneNumber !== phoneNumber) setPressed(undefined);

  const foundId = account?._id;
  useEffect(() => {
    if (foundId) Keyboard.dismiss();
  }, [foundId]);

  const found: TransferRecipient = account ? { ...account, needsInvite: false } : { needsInvite: true, phoneNumber };
  const candidate = enabled && data && !isFetching ? found : undefined;
  return {
    candidate,
    recipient: (pressed?.isSelected ?? !!account) ? candidate : undefined,
    isFetching,
    /** Nobody is invited on a guess: the name is what guards against a wrong number. */
    failure: enabled ? failureOf(search, { compact: true, title: "Couldn't look this number up" }) : undefined,
    /** False while another number is being typed: the recipient is still that of the one before. */
    isSettled: typed === settled,
    select(recipient?: TransferRecipient) {
      setPressed({ phoneNumber, isSelected: !!recipient });
      Keyboard.dismiss();
    },
  };
}
