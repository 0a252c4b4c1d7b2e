import type { ComponentProps } from 'react';
import type { ThirdPartyImagePickerModal } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import { useUploadImage } from '@/features/event-visuals/useUploadImage';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Picture = Parameters<ComponentProps<typeof ThirdPartyImagePickerModal>['onImageSelected']>[0];

/** Turns a chosen picture into an address. One of this device is uploaded first. */
export function useFlyerChoice(onChosen: (flyer: string) => void) {
  const { showToast } = useToast();
  const { uploadImage, isUploading } = useUploadImage({ imageType: 'event-flyer', onSuccess: onChosen });

  const choose = (picture: Picture) => {
    if ('image' in picture) return onChosen(picture.image);
    uploadImage(picture.uri).catch(() => showToast({ type: 'error', title: 'This image could not be read.' }));
  };
  return { choose, isUploading };
}
