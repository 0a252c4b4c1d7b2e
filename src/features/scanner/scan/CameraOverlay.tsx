import { LinearGradient } from 'expo-linear-gradient';
import { useHeaderHeight } from 'expo-router/react-navigation';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TapToPayFeatureFlag } from '@/features/tap-to-pay/TapToPayFeatureFlag';
import type { DoorSalesAccess } from '@/features/tap-to-pay/useDoorSalesAccess';
import { MIN_ANDROID_STATUS_BAR_HEIGHT } from '@/shell/page/Page';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TicketProgressBar } from './TicketProgressBar';

const BEHIND_HEADER = [Colors.black, Colors.opacityQuarter, Colors.opacityZero] as const;
const DIMMED = [Colors.opacityHalf, Colors.opacityHalf, Colors.backgroundBlack] as const;

type Props = { eventId: string; group: DoorSalesAccess['group']; isCameraActive: boolean; onOpenOptions: () => void };

export function CameraOverlay({ eventId, group, isCameraActive, onOpenOptions }: Props) {
  const top = Math.max(useHeaderHeight(), MIN_ANDROID_STATUS_BAR_HEIGHT);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <LinearGradient colors={isCameraActive ? BEHIND_HEADER : DIMMED} locations={[0, 0.7, 1]} style={styles.shade} />
      {isCameraActive && (
        <>
          <View style={[styles.progress, { top }]}>
            <TicketProgressBar eventId={eventId} />
          </View>
          <TapToPayFeatureFlag group={group}>
            <View style={[styles.sell, { bottom: bottom + 25 }]}>
              <CircleButton type="sell-at-the-door" size={75} onPress={onOpenOptions} />
            </View>
          </TapToPayFeatureFlag>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  progress: { position: 'absolute', left: Spacing.XL, right: Spacing.XL, pointerEvents: 'none' },
  sell: { position: 'absolute', right: Spacing.XL },
});
