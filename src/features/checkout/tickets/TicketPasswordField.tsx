import { LockKeyhole } from 'lucide-react-native';
import type { Control } from 'react-hook-form';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { type PasswordResult, useAnimateTicketsView } from './useAnimateTicketsView';

export type PasswordControl = Control<{ password: string }>;

interface Props {
  control: PasswordControl;
  result: PasswordResult;
  /** The answer to the last password is on its way. */
  isChecking: boolean;
  onSubmit: () => void;
}

/** Unlocks tickets that only some people know of. */
export function TicketPasswordField({ control, result, isChecking, onSubmit }: Props) {
  const { lightMode, textTertiary, backgroundLighter } = useEventPageContext().palette;
  const { passwordInputStyles } = useAnimateTicketsView({ passwordResult: result, backgroundLighter });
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
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { borderRadius: 10, minHeight: 44, justifyContent: 'center' } });
