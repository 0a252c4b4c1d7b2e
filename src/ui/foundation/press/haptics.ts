import * as Haptics from 'expo-haptics';

const impulses = {
  light: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  medium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  heavy: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy),
  success: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  error: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

type HapticKind = keyof typeof impulses;

export const HAPTIC_KINDS = Object.keys(impulses) as HapticKind[];

/** Lets the phone be felt. A device without a vibrator refuses, which is no fault. */
export function haptic(impulse: HapticKind) {
  impulses[impulse]().catch(() => {});
}
