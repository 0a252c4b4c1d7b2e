import { useEffect, useRef, useState } from 'react';
import { useSendTwoFactorAuthCode } from '@/services/api/data/useSendTwoFactorAuthCode';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useUpdatePhone, useVerifyUpdatePhone } from './addressWrites';

const RESEND_COOLDOWN_MS = 120_000;
/** Lets the first sheet leave before the second comes. */
const BETWEEN_SHEETS_MS = 500;

type Step = 'current' | 'new';
type Send = { phone: string; at: number };
type Held = { oldPhoneCode?: string; newPhoneCode?: string; oldPhoneSend?: Send; newPhoneSend?: Send };

/** Asks for a code of the current number, if there is one, then for one of the new. Both are checked at the end. */
export function usePhoneChange(currentPhone: string | undefined, onChanged: (updatedPhone: string) => void) {
  const { showToast, showFailure } = useToast();
  const sendToCurrent = useSendTwoFactorAuthCode();
  const sendToNew = useUpdatePhone();
  const verify = useVerifyUpdatePhone();
  const [step, setStep] = useState<Step>();
  const [pendingNewPhone, setPendingNewPhone] = useState('');
  const held = useRef<Held>({});
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const onError = (error: unknown) => showFailure(error);
  const sentNow = (phone: string): Send => ({ phone, at: Date.now() });
  const isRecent = (send: Send | undefined, phone: string) =>
    send?.phone === phone && Date.now() - send.at < RESEND_COOLDOWN_MS;

  function askForCurrentCode(phone: string) {
    if (isRecent(held.current.oldPhoneSend, phone)) return setStep('current');
    const onSuccess = () => {
      held.current.oldPhoneSend = sentNow(phone);
      setStep('current');
    };
    sendToCurrent.mutate({ authIntention: 'change_phone_number_old', phone }, { onSuccess, onError });
  }

  function askForNewCode(phone: string) {
    if (isRecent(held.current.newPhoneSend, phone)) return setStep('new');
    const onSuccess = () => {
      held.current.newPhoneSend = sentNow(phone);
      setStep('new');
    };
    sendToNew.mutate({ phone }, { onSuccess, onError });
  }

  function start(newPhone: string) {
    clearTimeout(pause.current);
    setPendingNewPhone(newPhone);
    if (currentPhone) askForCurrentCode(currentPhone);
    else askForNewCode(newPhone);
  }

  function enterCurrentCode(code: string) {
    held.current.oldPhoneCode = code;
    setStep(undefined);
    pause.current = setTimeout(() => askForNewCode(pendingNewPhone), BETWEEN_SHEETS_MS);
  }

  function finish() {
    held.current = {};
    setStep(undefined);
  }

  function enterNewCode(token: string) {
    const twoFactorCode = held.current.oldPhoneCode;
    held.current.newPhoneCode = token;
    // During a check the account already shows the new number, for which a second check would miss a code.
    if (verify.isPending) return;
    if (currentPhone && !twoFactorCode) {
      showToast({ type: 'error', title: 'Missing verification codes. Please try again.' });
      return finish();
    }
    verify.mutate(
      { token, phone: pendingNewPhone, twoFactorCode },
      {
        onSuccess({ updatedPhone }) {
          finish();
          showToast({ type: 'success', title: `Verified ${pendingNewPhone}` });
          onChanged(updatedPhone);
        },
        onError(error) {
          const { newPhoneCode = token } = held.current;
          if (newPhoneCode !== token) return enterNewCode(newPhoneCode); // the code was corrected meanwhile
          onError(error);
          held.current.oldPhoneCode = undefined;
          setStep(undefined);
        },
      },
    );
  }

  return {
    step,
    pendingNewPhone,
    isSending: sendToCurrent.isPending || sendToNew.isPending || verify.isPending,
    start,
    enterCurrentCode,
    enterNewCode,
    // A sheet reports its close when it has left, and the next one may be there by then.
    close: (closed: Step) => setStep((shown) => (shown === closed ? undefined : shown)),
  };
}
