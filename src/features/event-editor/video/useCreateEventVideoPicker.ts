import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { pollWhile, SHORT_VIDEO, useVideoPicker, useVideoRemovalOptions, VIDEO_REMOVAL } from './useVideoPicker';

const { getTusUploadUrl, getSignedVideoUrl, getSignedThumbnailUrl, removeVideo } = trpc.videoStreaming;

export function useCreateEventVideoPicker({ pendingEventId, groupId }: { pendingEventId: string; groupId?: string }) {
  const processing = useState(false);
  const { mutateAsync: requestUpload } = useGetPendingEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromPendingEvent();
  const { data: signedVideoUrl } = useGetPendingEventSignedStreamingUrl(pendingEventId, processing[0]);
  const { data: signedThumbnailUrl } = useGetPendingEventSignedThumbnailUrl(pendingEventId, processing[0]);
  return useVideoPicker({
    ...{ processing, signedVideoUrl, signedThumbnailUrl },
    requestUpload: () => requestUpload({ _id: pendingEventId, groupId, ...SHORT_VIDEO }),
    removeVideo: () => remove({ _id: pendingEventId }),
    isReady: !!signedVideoUrl,
  });
}

const useGetPendingEventTusUploadUrl = () =>
  useWrite(getTusUploadUrl.pendingEvent.mutationOptions(), { changes: 'nothing' });

const useRemoveVideoFromPendingEvent = () =>
  useWrite(removeVideo.pendingEvent.mutationOptions(useVideoRemovalOptions()), VIDEO_REMOVAL);

const useGetPendingEventSignedStreamingUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));

const useGetPendingEventSignedThumbnailUrl = (pendingEventId: string, isAwaited: boolean) =>
  useQuery(getSignedThumbnailUrl.pendingEvent.queryOptions({ pendingEventId }, pollWhile(isAwaited)));
