import type { ImagePickerAsset } from 'expo-image-picker';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getGroupAvi } from '@/domain/media/defaultPictures';
import { ProfileCover } from '@/features/profiles/ProfileCover';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { Group } from '../kit/EditableGroup';
import { useSubmitUpdateGroupSettings } from '../kit/useSubmitUpdateGroupSettings';

/** The two pictures of the profile. Each is saved as soon as it is uploaded. */
export function GroupProfileSettingsHeader({ group }: { group: Group }) {
  const { mutate } = useSubmitUpdateGroupSettings(group._id);
  const header = useUploadImage({ imageType: 'group-header', onSuccess: (header) => mutate({ header }) });
  const avi = useUploadImage({ imageType: 'group-avi', onSuccess: (aviLocation) => mutate({ aviLocation }) });

  return (
    <View>
      <ProfileCover uri={group.header} style={styles.picture}>
        <OpenImagePickerModal
          header="Choose a header image"
          disabled={header.isUploading}
          wrapperStyles={styles.camera}
          onImageSelected={({ uri }) => header.uploadImage(uri)}
        >
          {header.isUploading ? <ActivityIndicator color={Colors.white} /> : <IconButton variant="camera" disabled />}
        </OpenImagePickerModal>
      </ProfileCover>
      <Avi avi={getGroupAvi(group)} isUploading={avi.isUploading} onChooseImage={({ uri }) => avi.uploadImage(uri)} />
    </View>
  );
}

const AVI_SIZE = 120;

interface AviProps {
  avi: string;
  isUploading: boolean;
  onChooseImage: (picture: ImagePickerAsset) => void;
}

/** The round picture, drawn over what stands above it. */
const Avi = ({ avi, isUploading, onChooseImage }: AviProps) => (
  <OpenImagePickerModal
    header="Choose a profile picture"
    aria-label="Edit Photo"
    scaleTo={0.9}
    disabled={isUploading}
    wrapperStyles={styles.button}
    onImageSelected={onChooseImage}
  >
    <View style={styles.circle}>
      <VexoImage source={{ uri: avi }} transformOptions={{ width: 3 * AVI_SIZE }} style={StyleSheet.absoluteFill} />
      {isUploading && <ActivityIndicator color={Colors.white} style={styles.veil} />}
    </View>
    <Paragraph variants={['small', 'center']}>Edit Photo</Paragraph>
  </OpenImagePickerModal>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 200 },
  camera: { position: 'absolute', right: 0, bottom: 0, padding: 16 },
  button: { alignSelf: 'center', marginTop: -AVI_SIZE },
  circle: {
    width: AVI_SIZE,
    height: AVI_SIZE,
    borderRadius: AVI_SIZE / 2,
    overflow: 'hidden',
    marginBottom: Spacing.S,
  },
  veil: { flex: 1, backgroundColor: Colors.opacityHalf },
});
