import { LockKeyhole } from 'lucide-react-native';
import { useEffect } from 'react';
import type { Control } from 'react-hook-form';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { Sizing } from '@/ui/foundation/tokens/measures';

export type PasswordControl = Control<{ password: string }>;
export type PasswordResult = 'valid' | 'invalid' | undefined;

export interface TicketPassword {
  control: PasswordControl;
  result: PasswordResult;
  /** The answer to the last password is on its way. */
  isChecking: boolean;
  onSubmit: () => void;
}

/** Unlocks tickets that only some people know of. */
export function TicketPasswordField({ control, result, isChecking, onSubmit }: TicketPassword) {
  const { lightMode, textTertiary, backgroundLighter } = useEventPageContext().palette;
  const passwordInputStyles = useAnimateTicketsView(result, backgroundLighter);
  return (
    <Animated.View style={[styles.row, passwordInputStyles]}>
      <LegacyInput
        name="password"
        control={control}
        placeholder="Enter password to unlock tickets"
        aria-label="Ticket password"
        wrapperVariants={['no-border', 'small-corners']}
        animateBorderColorOnFocus={false}
        isLightMode={lightMode}
        style={{ fontSize: Sizing.M }}
        icon={
          isChecking ? (
            <ActivityIndicator size={Sizing.M} color={textTertiary} />
          ) : (
            <LockKeyhole size={Sizing.M} color={textTertiary} />
          )
        }
        editable={!isChecking}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
        onEnter={onSubmit}
      />
      <NoToastHere />
    </Animated.View>
  );
}

const SWING = 0.5;

/** Shakes the field when the password was wrong. */
function useAnimateTicketsView(passwordResult: PasswordResult, backgroundColor: string) {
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

  return useAnimatedStyle(() => ({
    flex: 1,
    backgroundColor,
    transform: [{ rotate: `${angle.get()}deg` }],
  }));
}

const styles = StyleSheet.create({ row: { borderRadius: 10, minHeight: 44, justifyContent: 'center' } });
