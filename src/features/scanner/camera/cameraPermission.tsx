import { CameraOff } from 'lucide-react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openAppSettings } from '@/platform/other-apps/appSettings';
import { useCameraPermission } from '@/platform/scanning/camera';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

/** Asks for the camera when the screen opens, and again whenever the permission is lost. */
export function useCameraPermissions() {
  const { hasPermission, requestPermission } = useCameraPermission();
  const [wasRefused, setRefused] = useState(false);
  const ask = useEffectEvent(async () => setRefused(!(await requestPermission())));

  useEffect(() => {
    if (!hasPermission) void ask();
  }, [hasPermission]);

  return { hasPermission, isRefused: wasRefused && !hasPermission };
}

export const CameraRefused = () => (
  <View style={styles.middle}>
    <ListEmptyPlaceholderCustom
      visual={<CameraOff size={50} strokeWidth={1.25} color={Colors.white} />}
      title="Camera access is off"
      subtitle="Allow Vexo to use the camera to scan tickets."
      ctaText="Go to Settings"
      ctaHandler={() => openAppSettings('Camera')}
    />
  </View>
);

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });
