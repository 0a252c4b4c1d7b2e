import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** The colours that stand out in a picture. */
export const useGetImageColors = (input: RouterInputs['utils']['getImageColors'], options?: QueryChoices) =>
  useQuery(trpc.utils.getImageColors.queryOptions(input, options));
