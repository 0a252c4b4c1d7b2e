import { CloudUpload } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, IconSizing } from '@/ui/foundation/tokens/measures';

/** The picture of a series. While it can be changed, `onChange` asks for another one. */
export function SeriesFlyer({ flyer, onChange }: { flyer: string; onChange?: () => void }) {
  const picture = <VexoImage source={{ uri: flyer }} style={styles.picture} />;
  if (!onChange) return picture;
  return (
    <PressableScaled aria-label="Choose a flyer" onPress={onChange}>
      <UploadFlyerOverlay>{picture}</UploadFlyerOverlay>
    </PressableScaled>
  );
}

const UploadFlyerOverlay = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <View style={styles.overlay}>
      <CloudUpload size={IconSizing.MEGA} color={Colors.primary} />
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 200, borderRadius: BorderRadius.M },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.opacityHalf,
  },
});
