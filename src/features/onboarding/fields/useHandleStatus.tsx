import { useQuery } from '@tanstack/react-query';
import { CircleCheck, CircleX, LoaderCircle } from 'lucide-react-native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { usernameSchema } from '@/domain/fields';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { Colors } from '@/ui/foundation/tokens/colors';

type HandleStatus = 'none' | 'loading' | 'error' | 'success';
type Verdict = { status: HandleStatus; message: string };

const DESCRIPTION = 'Your handle makes it easy for friends to find you.';

interface Field {
  typed: string;
  ownHandle: string;
  /** The first rule that the typed handle breaks. */
  problem?: string;
  isSaving: boolean;
}

/** What is known of a typed handle. The server is asked once typing has paused. */
export function useHandleStatus({ typed, ownHandle, problem, isSaving }: Field) {
  const settled = useDebouncedValue(typed);
  const needsCheck = (handle: string) => handle !== ownHandle && !problem && usernameSchema.safeParse(handle).success;
  const check = useCheckAvailableUsername({ username: settled }, { enabled: needsCheck(settled) });

  function judge(): Verdict | undefined {
    if (problem) return { status: 'error', message: problem };
    if (!needsCheck(typed)) return { status: typed && typed === ownHandle ? 'success' : 'none', message: DESCRIPTION };
    if (typed !== settled || check.isFetching) return undefined;
    // Without an answer nothing is said about the handle, and the save decides.
    if (!check.isSuccess) return { status: 'none', message: DESCRIPTION };
    return check.data.isAvailable
      ? { status: 'success', message: 'This handle is available.' }
      : { status: 'error', message: 'This handle is already taken.' };
  }

  // The message stays while the next one is awaited, and while a save makes the handle look like one's own.
  const verdict = judge();
  const [shown, setShown] = useState<Verdict>({ status: 'none', message: DESCRIPTION });
  if (verdict && !isSaving && (verdict.status !== shown.status || verdict.message !== shown.message)) setShown(verdict);

  return { status: verdict?.status ?? 'loading', message: shown.message, isErrorMessage: shown.status === 'error' };
}

const useCheckAvailableUsername = (input: { username: string }, options?: QueryChoices) =>
  useQuery(trpc.accounts.checkAvailableUsername.queryOptions(input, options));

const SIZE = 22;

export const StatusIcon = ({ status }: { status: HandleStatus }) => (
  <View style={{ width: SIZE, height: SIZE }}>
    {status === 'loading' && <Spinner />}
    {status === 'error' && <CircleX size={SIZE} color={Colors.red} />}
    {status === 'success' && <CircleCheck size={SIZE} color={Colors.white} />}
  </View>
);

function Spinner() {
  const angle = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  useEffect(() => {
    angle.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
  }, [angle]);

  return (
    <Animated.View aria-label="Checking" style={turning}>
      <LoaderCircle size={SIZE} color={Colors.white} />
    </Animated.View>
  );
}
