import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { type CreateEventSearchParams, useCreateEventSearchParams } from './useCreateEventSearchParams';

export function useSetCreateEventSearchParams() {
  const params = useCreateEventSearchParams();
  const { setParams } = useSafeRouter();
  const setCreateEventSearchParams = (partial: CreateEventSearchParams) => setParams({ ...params, ...partial });
  return { setCreateEventSearchParams };
}
