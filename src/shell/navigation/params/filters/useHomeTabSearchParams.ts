import { usePathname } from 'expo-router';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { type RawParams, useRouteParams } from '../routeParams';
import {
  DEFAULT_HOME_TAB_COORDINATES,
  getParsedHomeTabParams,
  getStringifiedHomeTabParams,
  type HomeTabParams,
} from './homeTabParams';

const read = (raw: RawParams) => ({ coordinates: DEFAULT_HOME_TAB_COORDINATES, ...getParsedHomeTabParams(raw) });

export const useHomeTabSearchParams = () => useRouteParams(read);

// The router merges what it gets, so a filter only goes when it is set to nothing.
const WITHOUT_FILTERS = {
  where: undefined,
  from: undefined,
  to: undefined,
  when: undefined,
  min: undefined,
  max: undefined,
};

/** The filters of the home tab, kept in its address. */
export function useHomeTabSearchParamsState() {
  const params = useHomeTabSearchParams();
  const rawParams = useOwnParams();
  const pathname = usePathname();
  const { setParams } = useSafeRouter();

  const updateParams = (partial: Partial<HomeTabParams>) => {
    const { success, data, error } = getStringifiedHomeTabParams({ ...params, ...partial });
    if (success) setParams(data);
    else console.warn('Failed to stringify home tab params:', error);
  };

  return {
    params,
    rawParams,
    pathname,
    hasActiveFilters: Object.values(params).some((value) => value !== undefined),
    updateParams,
    updateParam: <Key extends keyof HomeTabParams>(key: Key, value: HomeTabParams[Key]) =>
      updateParams({ [key]: value }),
    clearParam: (key: keyof HomeTabParams) => setParams({ [key]: undefined }),
    clearAllParams: () => setParams(WITHOUT_FILTERS),
  };
}
