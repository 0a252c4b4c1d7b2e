import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type YoutubeVideoResult = RouterOutputs['utils']['getYoutubeVideos']['videos'][number];

/** What was found stays while the next text is searched for. */
export const useGetYoutubeVideos = (search: string) =>
  useQuery(
    trpc.utils.getYoutubeVideos.queryOptions(
      { search },
      { enabled: !!search, retry: false, placeholderData: search ? keepPreviousData : undefined },
    ),
  );
