import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { Time } from '@/domain/dates/Time';
import { saidOnce } from '@/services/api/saidOnce';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

export const SETUP_REQUEST_TIME_LIMIT = '24 hours';

const LAST_REQUEST_KEY = '@vexo/tap-to-pay/last-android-setup-link-request';

/** Asks our staff for help with the set-up: once a day from one device, whatever the organization. */
export function useAlertAboutIntentToEnableIPPForAndroid(groupId: string) {
  const { showToast } = useToast();
  const request = useWrite(saidOnce(trpc.tapToPay.alertAboutIntentToEnableForAndroid.mutationOptions()), {
    changes: 'nothing',
  });
  const [canSubmitRequestAgain, setCanSubmit] = useState(true);

  useEffect(() => {
    isTooSoon().then(
      (mustWait) => mustWait && setCanSubmit(false),
      () => {}, // a press reads the time again
    );
  }, []);

  async function send() {
    if (await isTooSoon()) {
      const title = `Please wait at least ${SETUP_REQUEST_TIME_LIMIT} before requesting assistance again.`;
      return showToast({ type: 'warning', title });
    }
    const requestedAt = new Date().toISOString();
    const answer = await request.mutateAsync({ groupId });
    await AsyncStorage.setItem(LAST_REQUEST_KEY, requestedAt);
    setCanSubmit(false);
    const subtitle = 'A Vexo team member will review your request and get back to you soon.';
    showToast({ type: 'success', title: 'Request sent to our team!', subtitle });
    return answer;
  }

  const mutateWithRateLimit = () =>
    send().catch((error) => {
      showToast({ type: 'error', title: 'Something went wrong sending your request. Please try again.' });
      throw error;
    });

  return { mutateWithRateLimit, canSubmitRequestAgain };
}

async function isTooSoon() {
  const last = await getLastRequestTime();
  return last !== undefined && Date.now() - last < new Time(SETUP_REQUEST_TIME_LIMIT).toMilliseconds();
}

/** What can't be read as a time counts as no request, and neither does a time that is yet to come. */
async function getLastRequestTime() {
  const time = Date.parse((await AsyncStorage.getItem(LAST_REQUEST_KEY)) ?? '');
  return time <= Date.now() ? time : undefined;
}
