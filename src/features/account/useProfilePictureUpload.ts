import { useRef, useState } from 'react';
import { type PickedPicture, squarePicture } from '@/platform/media/squarePicture';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Only the latest pick counts; when it fails, the last good one is back. */
export function useProfilePictureUpload(onUploaded?: (url: string) => void) {
  const { showToast } = useToast();
  const { uploadImage } = useUploadImage({ imageType: 'account-avi', onSuccess: (url) => url });
  const [uploadingUri, setUploadingUri] = useState<string>();
  const [uploaded, setUploaded] = useState<{ uri: string; url: string }>();
  const latest = useRef<PickedPicture>(undefined);

  async function upload(picture: PickedPicture) {
    latest.current = picture;
    setUploadingUri(picture.uri);
    const uri = await squarePicture(picture).catch(
      () => void showToast({ type: 'error', title: 'Error uploading image.' }),
    );
    const url = uri && (await uploadImage(uri));
    if (latest.current !== picture) return;
    setUploadingUri(undefined);
    if (!url) return;
    setUploaded({ uri: picture.uri, url });
    onUploaded?.(url);
  }

  return { upload, uri: uploadingUri ?? uploaded?.uri, uploadedUrl: uploaded?.url, isUploading: !!uploadingUri };
}
