import { useQuery } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import {
  pollWhile,
  SHORT_VIDEO,
  useVideoPicker,
  useVideoRemovalOptions,
  useWhenReady,
  VIDEO_REMOVAL,
  type VideoFlyer,
} from './useVideoPicker';

const { getTusUploadUrl, getSignedVideoUrl, getSignedThumbnailUrl, removeVideo } = trpc.videoStreaming;

export function useEditVisualsVideoPicker({ eventId }: { eventId: string }): VideoFlyer {
  const { mutateAsync: requestUpload } = useGetEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromEvent();
  const { tellReady, ...picker } = useVideoPicker(() => requestUpload({ eventId, ...SHORT_VIDEO }));
  const { data: video } = useGetEventSignedStreamingUrl(eventId, picker.isVideoProcessing);
  const { data: thumbnail } = useGetEventSignedThumbnailUrl(eventId, picker.isVideoProcessing);

  useWhenReady(picker.isVideoProcessing && !!video && !!thumbnail, () => {
    tellReady();
    void happened('videoFlyerChanged');
  });

  return {
    ...picker,
    signedVideoUrl: video ?? undefined,
    signedThumbnailUrl: thumbnail ?? undefined,
    removeVideo: () => remove({ eventId }),
  };
}

const useGetEventTusUploadUrl = () => useWrite(getTusUploadUrl.event.mutationOptions(), { changes: 'nothing' });

const useRemoveVideoFromEvent = () =>
  useWrite(removeVideo.event.mutationOptions(useVideoRemovalOptions()), VIDEO_REMOVAL);

const useGetEventSignedStreamingUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }));

const useGetEventSignedThumbnailUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(
    getSignedThumbnailUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }),
  );
