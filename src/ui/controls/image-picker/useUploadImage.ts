import { useRef, useState } from 'react';
import { type ImageType, ImageTypeToFileSizeLimitMb } from '@/domain/media/images';
import { MEGABYTE } from '@/domain/units';
import { shrinkPicture } from '@/platform/media/shrinkPicture';
import { openFile } from '@/platform/other-apps/openFile';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

type FailedStep =
  'image-unreadable' | 'image-refused' | 'error-communicating-with-vexo' | 'error-communicating-with-aws';

type ImageUploadError =
  { reason: 'image-too-large'; maxImageSizeInMb: number } | { reason: FailedStep; message: string };

interface UploadOptions<Result> {
  imageType: ImageType;
  /** Gets the public address of the picture. */
  onSuccess: (url: string) => Result;
  onError?: (error: ImageUploadError) => void;
  showErrorToasts?: boolean;
}

const subtitles: Record<FailedStep, string | undefined> = {
  'image-unreadable': undefined,
  'image-refused': 'This image was not accepted. Please try another one.',
  'error-communicating-with-vexo': 'Something went wrong communicating with Vexo servers.',
  'error-communicating-with-aws': 'Something went wrong communicating with AWS.',
};

function describe(error: ImageUploadError) {
  if (error.reason === 'image-too-large') {
    const subtitle = `Please upload an image smaller than ${error.maxImageSizeInMb}MB.`;
    return { title: 'Image too large.', subtitle };
  }
  return { title: 'Error uploading image.', subtitle: subtitles[error.reason] };
}

/** Whether another file may pass. A 403 is about the upload's address, which was open for a while only. */
const isAboutTheFile = (status: number) => status >= 400 && status < 500 && status !== 403;

const useGetImageUploadIntent = () =>
  useWrite(trpc.images.getImageUploadIntent.mutationOptions(), { changes: 'nothing' });

const openSmaller = async (uri: string) => openFile(await shrinkPicture(uri));

/** Stores a picture of this device where everybody can see it. Only the latest choice counts, however long it takes. */
export function useUploadImage<Result>({
  imageType,
  onSuccess,
  onError,
  showErrorToasts = true,
}: UploadOptions<Result>) {
  const { showToast } = useToast();
  const { mutateAsync: getIntent } = useGetImageUploadIntent();
  const latest = useRef(0);
  const [isUploading, setUploading] = useState(false);

  const fail = (error: ImageUploadError): undefined => {
    if (showErrorToasts) showToast({ type: 'error', ...describe(error) });
    onError?.(error);
  };
  const failAs = (reason: FailedStep) => (error: Error) => fail({ reason, message: error.message });

  const open = (uri: string) => openFile(uri).catch(failAs('image-unreadable'));

  const send = async (file: Blob, isWanted: () => boolean) => {
    const intent = await getIntent({ imageType }).catch(failAs('error-communicating-with-vexo'));
    if (!intent) return undefined;
    const answer = await fetch(intent.presignedUrl, { method: 'PUT', body: file }).catch(
      failAs('error-communicating-with-aws'),
    );
    if (!answer || !isWanted()) return undefined;
    if (answer.ok) return onSuccess(intent.url);
    const reason = isAboutTheFile(answer.status) ? 'image-refused' : 'error-communicating-with-aws';
    return fail({ reason, message: 'Error uploading image.' });
  };

  const shrinkAndSend = async (uri: string, isWanted: () => boolean) => {
    const maxImageSizeInMb = ImageTypeToFileSizeLimitMb[imageType];
    const isTooLarge = ({ size }: Blob) => size > maxImageSizeInMb * MEGABYTE;
    const picked = await open(uri);
    const file = picked && isTooLarge(picked) ? await openSmaller(uri).catch(() => picked) : picked;
    if (!file) return undefined;
    return isTooLarge(file) ? fail({ reason: 'image-too-large', maxImageSizeInMb }) : send(file, isWanted);
  };

  /** Resolves to what `onSuccess` returns, and to nothing after an error or a later choice. */
  const uploadImage = async (uri: string) => {
    const choice = ++latest.current;
    const isWanted = () => choice === latest.current;
    setUploading(true);
    return shrinkAndSend(uri, isWanted).finally(() => isWanted() && setUploading(false));
  };

  /** For somebody who has thought better of it, or has chosen a picture that needs no upload. */
  const forgetUpload = () => {
    latest.current++;
    setUploading(false);
  };
  return { uploadImage, forgetUpload, isUploading };
}
