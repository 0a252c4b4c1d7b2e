import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/measures';
import type { useProfilePictureUpload } from '../useProfilePictureUpload';

type Props = { accountAvi: string; picture: ReturnType<typeof useProfilePictureUpload> };

export function PictureBlock({ accountAvi, picture: { upload, uri, isUploading } }: Props) {
  const picker = { header: 'Upload a profile picture', onImageSelected: upload };
  return (
    <View style={styles.block}>
      <OpenImagePickerModal {...picker}>
        <ProfileImage localImageUri={uri} accountAvi={accountAvi} />
      </OpenImagePickerModal>
      {isUploading ? (
        <ActivityIndicator aria-label="Uploading" color={Colors.white} style={styles.caption} />
      ) : (
        <OpenImagePickerModal {...picker} aria-label="Edit Photo" wrapperStyles={styles.caption}>
          <Paragraph variants={['small', 'grey']}>Edit Photo</Paragraph>
        </OpenImagePickerModal>
      )}
    </View>
  );
}

const ProfileImage = ({ localImageUri, accountAvi }: { localImageUri?: string; accountAvi: string }) => (
  <VexoImage source={{ uri: localImageUri ?? accountAvi }} style={styles.avatar} />
);

const SIDE = normalize(120);

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  avatar: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  caption: { height: 44, justifyContent: 'center' },
});
