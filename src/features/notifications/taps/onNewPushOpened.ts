import AsyncStorage from '@react-native-async-storage/async-storage';
import { onPushOpened, type Push } from '@/platform/push/pushes';
import { captureException } from '@/services/telemetry/sentry';

/** Android hands a restarted app its first tap again, whose page may be what failed. So the device remembers it. */
const LAST_HANDLED_KEY = 'last_handled_push';

/** Calls back for each opened push, in their order, but not twice in a row for the same one. */
export function onNewPushOpened(listener: (push: Push) => void) {
  let lastIdentifier = AsyncStorage.getItem(LAST_HANDLED_KEY).catch(() => null);

  async function handle(push: Push, previous: typeof lastIdentifier) {
    if (push.identifier !== (await previous)) {
      await AsyncStorage.setItem(LAST_HANDLED_KEY, push.identifier).catch(captureException);
      listener(push);
    }
    return push.identifier;
  }

  return onPushOpened(
    (push) => {
      lastIdentifier = handle(push, lastIdentifier);
    },
    (error) => captureException(error, { extra: { data: 'cold start notification check' } }),
  );
}
