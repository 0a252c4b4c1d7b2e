import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Card } from '@/ui/foundation/layout/Card';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { buttonTextVariants, buttonVariants } from '@/ui/foundation/press/Button';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Text } from '@/ui/foundation/text/Text';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

const MARGIN = 20;
const UPLOAD = 'Upload profile photo';

/** The largest circle that fits. All of it is one button: a second one inside it would be out of a screen reader's reach. */
export function PictureArea({
  uri,
  isUploading,
  onPress,
}: {
  uri?: string;
  isUploading: boolean;
  onPress: () => void;
}) {
  const { size, onLayout } = useComponentSize();
  const side = size ? Math.max(0, Math.min(size.width, size.height) - 2 * MARGIN) : 0;

  return (
    <View onLayout={onLayout} className="flex-1 items-center justify-center">
      <PressableScaled aria-label={uri ? 'Profile picture' : UPLOAD} aria-busy={isUploading} onPress={onPress}>
        <Card
          className="items-center justify-center overflow-hidden rounded-full border-0 py-0"
          style={{ width: side, height: side }}
        >
          {uri ? (
            <VexoImage
              source={{ uri }}
              transformOptions={{ width: 1080 }}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <View className={buttonVariants({ variant: 'secondary', shape: 'pill' })}>
              <Text className={buttonTextVariants({ variant: 'secondary' })}>{UPLOAD}</Text>
            </View>
          )}
          {isUploading && (
            <ActivityIndicator size="large" color={Colors.white} aria-label="Uploading" style={styles.uploading} />
          )}
        </Card>
      </PressableScaled>
    </View>
  );
}

const styles = StyleSheet.create({
  uploading: { ...StyleSheet.absoluteFill, backgroundColor: toRGBA(Colors.black, 0.5) },
});
