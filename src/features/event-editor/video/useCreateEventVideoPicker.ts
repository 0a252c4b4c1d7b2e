import { useQuery } from '@tanstack/react-query';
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

export function useCreateEventVideoPicker({
  pendingEventId,
  groupId,
}: {
  pendingEventId: string;
  groupId?: string;
}): VideoFlyer {
  const { mutateAsync: requestUpload } = useGetPendingEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromPendingEvent();
  const { tellReady, ...picker } = useVideoPicker(() =>
    requestUpload({ _id: pendingEventId, groupId, ...SHORT_VIDEO }),
  );
  const { data: video } = useGetPendingEventSignedStreamingUrl(pendingEventId, picker.isVideoProcessing);
  // The video's picture may be ready a moment later than the video, and is asked for until then.
  const { data: thumbnail } = useGetPendingEventSignedThumbnailUrl(pendingEventId, picker.isVideoProcessing || !!video);

  useWhenReady(picker.isVideoProcessing && !!video, tellReady);

  return {
    ...picker,
    signedVideoUrl: video ?? undefined,
    signedThumbnailUrl: thumbnail ?? undefined,
    removeVideo: () => remove({ _id: pendingEventId }),
  };
}

const useGetPendingEventTusUploadUrl = () =>
  useWrite(getTusUploadUrl.pendingEvent.mutationOptions(), { changes: 'nothing' });

const useRemoveVideoFromPendingEvent = () =>
  useWrite(removeVideo.pendingEvent.mutationOptions(useVideoRemovalOptions()), VIDEO_REMOVAL);

const useGetPendingEventSignedStreamingUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));

const useGetPendingEventSignedThumbnailUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedThumbnailUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));
