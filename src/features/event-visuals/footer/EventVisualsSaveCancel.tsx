import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { askBeforeLeaving } from '@/shell/navigation/askBeforeLeaving';
import { useGuardedPage } from '@/shell/navigation/useGuardedPage';
import { useBackButton } from '@/ui/foundation/overlays/useBackButton';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from '../EventVisualsContext';

export interface SaveCancelProps {
  saveButtonProps: EventVisualsButtonProps;
  cancelButtonProps: EventVisualsButtonProps;
  /** Asks before it cancels. */
  showWarningOnCancel?: boolean;
}

export function EventVisualsSaveCancel({ saveButtonProps, cancelButtonProps, showWarningOnCancel }: SaveCancelProps) {
  return (
    <View style={[styles.row, { gap: Spacing.S }]}>
      <CancelButton text="Cancel" {...cancelButtonProps} warns={showWarningOnCancel} pressableStyle={styles.half} />
      <SaveButton {...saveButtonProps} pressableStyle={styles.half} />
    </View>
  );
}

/** A disabled save button slides away and leaves the whole row to the other one. A running save stays where it is. */
function AnimatedSaveCancel({ saveButtonProps, cancelButtonProps, showWarningOnCancel }: SaveCancelProps) {
  const { disabled, loading } = saveButtonProps;
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!loading) progress.set(withTiming(disabled ? 0 : 1, { duration: 500 }));
  }, [disabled, loading, progress]);
  const { closeAnimatedStyle, gapAnimatedStyle, saveAnimatedStyle } = useGetAnimatedStyles(progress);

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.cancel, closeAnimatedStyle]}>
        <CancelButton text="Back" {...cancelButtonProps} warns={showWarningOnCancel} />
      </Animated.View>
      <Animated.View style={gapAnimatedStyle} />
      <Animated.View style={[styles.save, saveAnimatedStyle]}>
        <SaveButton {...saveButtonProps} pressableStyle={styles.unbroken} />
      </Animated.View>
    </View>
  );
}

EventVisualsSaveCancel.Animated = AnimatedSaveCancel;

const GAP = Spacing.S;

function useGetAnimatedStyles(progress: SharedValue<number>) {
  return {
    closeAnimatedStyle: useAnimatedStyle(() => ({ width: `${100 - 50 * progress.get()}%` })),
    gapAnimatedStyle: useAnimatedStyle(() => ({ width: GAP * progress.get() })),
    saveAnimatedStyle: useAnimatedStyle(() => ({
      width: `${50 * progress.get()}%`,
      opacity: progress.get(),
      display: progress.get() === 0 ? 'none' : 'flex',
    })),
  };
}

function CancelButton({ warns = false, onPress, ...button }: EventVisualsButtonProps & { warns?: boolean }) {
  const ask = () => askBeforeLeaving(onPress);
  // The phone's own Back button, or the browser's, would drop the changes without a word.
  useBackButton(ask, useGuardedPage(warns, ask));
  return (
    <EventVisualsButton withHaptic backgroundColor={Colors.opacityZero} {...button} onPress={warns ? ask : onPress} />
  );
}

function SaveButton({ textStyle, ...button }: EventVisualsButtonProps) {
  const { palette } = useEventVisualsContext();
  const color = palette.button.textActivePrimary;
  return <EventVisualsButton withHaptic text="Save" {...button} textStyle={[{ color }, textStyle]} />;
}

interface EventVisualsButtonProps extends Omit<LegacyButtonProps, 'children' | 'onPress'> {
  text?: string;
  onPress: () => void;
  /** The button's colour, in place of the accent. A variant's own look holds over both. */
  backgroundColor?: string;
}

function EventVisualsButton({ text, backgroundColor, style, onPress, ...button }: EventVisualsButtonProps) {
  const { palette } = useEventVisualsContext();
  const fill = { backgroundColor: backgroundColor ?? palette.button.backgroundActivePrimary };
  return (
    <LegacyButton {...button} onPress={() => onPress()} style={[!button.variant && fill, style]}>
      {text}
    </LegacyButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  cancel: { flexGrow: 1, flexShrink: 1 },
  save: { flexShrink: 1, overflow: 'hidden' },
  // The label would break into lines while its box is still narrow, and make the footer jump.
  unbroken: { minWidth: 130 },
});
