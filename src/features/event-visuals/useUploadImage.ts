import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { type ImageType, ImageTypeToFileSizeLimitMb } from '@/domain';
import { openFile } from '@/platform/device/openFile';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

type ImageUploadError =
  | { reason: 'image-too-large'; maxImageSizeInMb: number }
  | { reason: 'error-communicating-with-vexo' | 'error-communicating-with-aws'; message: string };

interface UploadOptions {
  imageType: ImageType;
  /** Gets the public address of the picture. */
  onSuccess: (url: string) => void;
  onError?: (error: ImageUploadError) => void;
  showErrorToasts?: boolean;
}

const MEGABYTE = 1024 * 1024;

function describe(error: ImageUploadError) {
  if (error.reason === 'image-too-large') {
    const subtitle = `Please upload an image smaller than ${error.maxImageSizeInMb}MB.`;
    return { title: 'Image too large.', subtitle };
  }
  const party = error.reason === 'error-communicating-with-vexo' ? 'Vexo servers' : 'AWS';
  return { title: 'Error uploading image.', subtitle: `Something went wrong communicating with ${party}.` };
}

async function putFile(address: string, file: Blob) {
  const { ok } = await fetch(address, { method: 'PUT', body: file });
  if (!ok) throw new Error('Error uploading image.');
}

/** Stores a picture of this device where everybody can see it. Fails only for a file that can't be read. */
export function useUploadImage({ imageType, onSuccess, onError, showErrorToasts = true }: UploadOptions) {
  const { showToast } = useToast();
  const { mutateAsync: getIntent } = useMutation(trpc.images.getImageUploadIntent.mutationOptions());
  const [isUploading, setUploading] = useState(false);

  const fail = (error: ImageUploadError) => {
    if (showErrorToasts) showToast({ type: 'error', ...describe(error) });
    onError?.(error);
  };
  const failAs = (reason: 'error-communicating-with-vexo' | 'error-communicating-with-aws') => (error: Error) =>
    fail({ reason, message: error.message });

  const send = async (file: Blob) => {
    const intent = await getIntent({ imageType }).catch(failAs('error-communicating-with-vexo'));
    if (!intent) return;
    const isStored = await putFile(intent.presignedUrl, file).then(() => true, failAs('error-communicating-with-aws'));
    if (isStored) onSuccess(intent.url);
  };

  const uploadImage = async (uri: string) => {
    const file = await openFile(uri);
    const maxImageSizeInMb = ImageTypeToFileSizeLimitMb[imageType];
    if (file.size > maxImageSizeInMb * MEGABYTE) return fail({ reason: 'image-too-large', maxImageSizeInMb });
    setUploading(true);
    await send(file);
    setUploading(false);
  };
  return { uploadImage, isUploading };
}
