import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getGroupAvi } from '@/domain/media/defaultPictures';
import { useUploadImage } from '@/features/event-visuals/useUploadImage';
import { ProfileCover } from '@/features/profiles/ProfileCover';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { Group } from '../kit/EditableGroup';
import { useSubmitUpdateGroupSettings } from '../kit/useSubmitUpdateGroupSettings';
import { Avi } from './Avi';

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

const styles = StyleSheet.create({
  picture: { width: '100%', height: 200 },
  camera: { position: 'absolute', right: 0, bottom: 0, padding: 16 },
});
