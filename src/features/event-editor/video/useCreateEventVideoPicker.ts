import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import {
  pollWhile,
  SHORT_VIDEO,
  useVideoPicker,
  useVideoRemovalOptions,
  VIDEO_IS_READY,
  type VideoFlyer,
} from './useVideoPicker';

const { getTusUploadUrl, getSignedVideoUrl, getSignedThumbnailUrl, removeVideo } = trpc.videoStreaming;

const useGetPendingEventTusUploadUrl = () => useMutation(getTusUploadUrl.pendingEvent.mutationOptions());

const useGetPendingEventSignedStreamingUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));

const useGetPendingEventSignedThumbnailUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedThumbnailUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));

const useRemoveVideoFromPendingEvent = () =>
  useMutation(removeVideo.pendingEvent.mutationOptions(useVideoRemovalOptions()));

export function useCreateEventVideoPicker({
  pendingEventId,
  groupId,
}: {
  pendingEventId: string;
  groupId?: string;
}): VideoFlyer {
  const { showToast } = useToast();
  const { mutateAsync: requestUpload } = useGetPendingEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromPendingEvent();
  const { setProcessing, ...picker } = useVideoPicker(() =>
    requestUpload({ _id: pendingEventId, groupId, ...SHORT_VIDEO }),
  );
  const { data: video } = useGetPendingEventSignedStreamingUrl(pendingEventId, picker.isVideoProcessing);
  // The picture may be ready a moment after the film.
  const { data: thumbnail } = useGetPendingEventSignedThumbnailUrl(pendingEventId, picker.isVideoProcessing || !!video);

  // A signed address changes by itself, which is no news.
  const hasVideo = !!video;
  const tellReady = useEffectEvent(() => {
    setProcessing(false);
    showToast(VIDEO_IS_READY);
  });
  useEffect(() => {
    if (hasVideo) tellReady();
  }, [hasVideo]);

  return {
    ...picker,
    signedVideoUrl: video ?? undefined,
    signedThumbnailUrl: thumbnail ?? undefined,
    removeVideo: () => remove({ _id: pendingEventId }),
  };
}
