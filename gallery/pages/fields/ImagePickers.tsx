/*
 * Shows `OpenImagePickerModal` set up for a picture, a video, a file and as disabled, each wrapped
 * around the content that is to be pressed. The picture is kept in state and shown in place of its
 * box, while the video and the file are just reported.
 */
import type { ImagePickerAsset } from 'expo-image-picker';
import { useState } from 'react';
import { Image } from 'react-native';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

const Box = ({ name }: { name: string }) => (
  <Text className="rounded-xl border border-border border-dashed p-6 text-center">{name}</Text>
);

export function ImagePickers() {
  const report = useReport();
  // Undefined until a picture is picked. The choice swaps the child and leaves the picker around
  // it in place, so a shown picture can be replaced by another.
  const [picture, setPicture] = useState<ImagePickerAsset>();
  return (
    <Specimen name="OpenImagePickerModal">
      <OpenImagePickerModal
        scaleTo={0.98}
        aria-label="Picture"
        onImageSelected={(asset) => {
          // Reports a shortened copy, since a picture held as text can run to a huge string: the
          // first 30 characters of `uri`, and the length of `base64` in place of its content. An
          // asset without `base64` gives undefined there.
          report('onImageSelected', { ...asset, uri: asset.uri.slice(0, 30), base64: asset.base64?.length });
          // State gets the whole asset, because `Image` needs the full `uri`.
          setPicture(asset);
        }}
      >
        {picture ? (
          <Image source={picture} style={{ width: '100%', height: 160, borderRadius: 12 }} />
        ) : (
          <Box name="A picture" />
        )}
      </OpenImagePickerModal>
      <OpenImagePickerModal
        aria-label="Video"
        header="Upload Video"
        mediaTypes={['videos']}
        videoMaxDuration={15}
        onImageSelected={({ mimeType }) => report('onImageSelected', mimeType)}
      >
        <Box name="A video" />
      </OpenImagePickerModal>
      <OpenImagePickerModal
        aria-label="File"
        header="Upload File"
        allowFileUpload
        allowsEditing={false}
        onFileSelected={({ base64File, isImage }) => report('onFileSelected', { length: base64File.length, isImage })}
      >
        <Box name="A file" />
      </OpenImagePickerModal>
      <OpenImagePickerModal disabled aria-label="Disabled">
        <Box name="Disabled" />
      </OpenImagePickerModal>
    </Specimen>
  );
}
