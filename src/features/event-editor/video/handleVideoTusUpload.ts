import type { ImagePickerAsset } from 'expo-image-picker';
import { MAX_VIDEO_FLYER_BYTES, MAX_VIDEO_FLYER_MS } from '@/domain/media/video';
import { openFile } from '@/platform/other-apps/openFile';
import { explainFailure } from '@/services/api/errors';

export type PickedVideo = Pick<ImagePickerAsset, 'uri' | 'fileName' | 'duration' | 'fileSize'>;

/** Sends the video, and tells whether the service took it. A content type set by hand would lack its boundary. */
async function postVideo(address: string, { uri, fileName }: PickedVideo) {
  const body = new FormData();
  body.append('file', await openFile(uri), fileName ?? 'video.mp4');
  return (await fetch(address, { method: 'POST', body })).ok;
}

/** Sends a picked video to the video service. The signed address alone tells that it has been processed. */
export const handleVideoTusUpload =
  (getUploadUrl: () => Promise<string>, setProcessing: (is: boolean) => void, onError: (message: string) => void) =>
  async (video: PickedVideo) => {
    if ((video.duration ?? 0) > MAX_VIDEO_FLYER_MS) return onError('Video duration must be less than 15 seconds');
    if ((video.fileSize ?? 0) > MAX_VIDEO_FLYER_BYTES) return onError('Video size must be less than 15MB');

    setProcessing(true);
    const problem = await getUploadUrl()
      .then((address) => postVideo(address, video))
      .then(
        (isTaken) => (isTaken ? undefined : 'This video was not accepted. Please try another one.'),
        explainFailure,
      );
    if (!problem) return;
    setProcessing(false);
    onError(problem);
  };
