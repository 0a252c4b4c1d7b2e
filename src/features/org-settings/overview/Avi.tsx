import type { ImagePickerAsset } from 'expo-image-picker';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const SIZE = 120;

interface Props {
  avi: string;
  isUploading: boolean;
  onChooseImage: (picture: ImagePickerAsset) => void;
}

/** The round picture, drawn over what stands above it. */
export const Avi = ({ avi, isUploading, onChooseImage }: Props) => (
  <OpenImagePickerModal
    header="Choose a profile picture"
    aria-label="Edit Photo"
    scaleTo={0.9}
    disabled={isUploading}
    wrapperStyles={styles.button}
    onImageSelected={onChooseImage}
  >
    <View style={styles.circle}>
      <VexoImage source={{ uri: avi }} transformOptions={{ width: 3 * SIZE }} style={StyleSheet.absoluteFill} />
      {isUploading && <ActivityIndicator color={Colors.white} style={styles.veil} />}
    </View>
    <Paragraph variants={['small', 'center']}>Edit Photo</Paragraph>
  </OpenImagePickerModal>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: -SIZE },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden', marginBottom: Spacing.S },
  veil: { flex: 1, backgroundColor: Colors.opacityHalf },
});
