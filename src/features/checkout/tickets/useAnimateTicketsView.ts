import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withRepeat, withSequence, withTiming } from 'react-native-reanimated';

export type PasswordResult = 'valid' | 'invalid' | undefined;

const SWING = 0.5;

/** Shakes the field when the password was wrong. */
export function useAnimateTicketsView({
  passwordResult,
  backgroundLighter,
}: {
  passwordResult: PasswordResult;
  backgroundLighter: string;
}) {
  const angle = useSharedValue(0);

  useEffect(() => {
    const settle = withTiming(0, { duration: 50 });
    if (passwordResult === undefined) angle.set(settle);
    if (passwordResult !== 'invalid') return;
    angle.set(
      withSequence(
        withTiming(-SWING, { duration: 50 }),
        withRepeat(withTiming(SWING, { duration: 100 }), 6, true),
        settle,
      ),
    );
  }, [passwordResult, angle]);

  const passwordInputStyles = useAnimatedStyle(() => ({
    flex: 1,
    backgroundColor: backgroundLighter,
    transform: [{ rotate: `${angle.get()}deg` }],
  }));
  return { passwordInputStyles };
}
