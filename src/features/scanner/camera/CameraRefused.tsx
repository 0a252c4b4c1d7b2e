import { CameraOff } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { openAppSettings } from '@/platform/other-apps/appSettings';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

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
