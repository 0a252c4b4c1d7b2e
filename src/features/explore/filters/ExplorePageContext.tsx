/*
 * Holds the filters of the explore screen and shares them through a React context. The link's
 * params seed some of the first values, and from then on the setters on the context change them.
 * `useFilters` gathers the separate states into one `params` object and works out whether anything
 * differs from the defaults. `useExplorePageState` adds the default sort, the header's height and
 * the video flag, and the provider publishes the result.
 */
import { dequal } from 'dequal';
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';
import { DEFAULT_DATE_FILTER } from '@/domain/dates/filters';
import { ExperimentKey, FeatureFlag } from '@/domain/featureFlags';
import type { ExploreFilterParams } from '@/features/event-feeds/processExploreParams';
import { useDateFilter } from '@/features/event-feeds/useDateFilter';
import { useLocation } from '@/features/event-feeds/useLocation';
import { useExperiment } from '@/services/flags/useExperiment';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import type { LatLng } from '@/services/places/googlePlaces';
import { useSession } from '@/services/session/SessionContext';
import type { ParsedExploreParams } from '@/shell/navigation/params/filters/exploreSearchParams';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { normalize } from '@/ui/foundation/tokens/measures';

/** The filters as they are before anybody has chosen. The days have a default of their own. */
const UNFILTERED: Omit<ExploreFilterParams, 'from' | 'to' | 'location' | 'customCityLocation'> = {
  sort: 'Trending',
  where: 'Near Me',
  minRadius: 0,
  maxRadius: 'infinity',
  minPrice: 0,
  maxPrice: 'infinity',
  neighborhoods: [],
};

function useFilters(link: ParsedExploreParams) {
  // React reads the initial value on the first render only, so a later link with another `where`
  // leaves the choice alone while the provider stays mounted.
  const [whereOption, setWhereOption] = useState(link.where ?? UNFILTERED.where);
  const [customCityLocation, setCustomCityLocation] = useState<LatLng>();
  const { dateFilter, dateRange, setDateFilter } = useDateFilter(DEFAULT_DATE_FILTER);
  const [minRadius, setMinRadius] = useState(UNFILTERED.minRadius);
  const [maxRadius, setMaxRadius] = useState(UNFILTERED.maxRadius);
  const [minPrice, setMinPrice] = useState(UNFILTERED.minPrice);
  const [maxPrice, setMaxPrice] = useState(UNFILTERED.maxPrice);
  // Only the list is taken, without its toggle, so the neighborhoods stay what the first render
  // made them.
  const { selected: neighborhoods } = useMultiSelect(link.neighborhoods ?? UNFILTERED.neighborhoods);
  const isNearMe = whereOption === 'Near Me';
  const { location, locationLoading, locationDenied } = useLocation(isNearMe);

  // The object stays the same until a listed value changes. A new state has to go into the
  // dependencies as well, or `params` would keep its old value; `sort` is a constant and needs no
  // entry.
  const params = useMemo(
    (): ExploreFilterParams => ({
      ...dateRange,
      ...{ minPrice, maxPrice, minRadius, maxRadius, neighborhoods, location, customCityLocation },
      where: whereOption,
      sort: UNFILTERED.sort,
    }),
    [dateRange, minPrice, maxPrice, minRadius, maxRadius, neighborhoods, location, customCityLocation, whereOption],
  );

  // `dequal` compares keys as well as values, so the fields that `UNFILTERED` lacks have to come
  // out first or the two would never match. The days are judged by `dateFilter` instead. A link
  // that brings one neighborhood therefore starts with `isReset` false.
  const { from, to, location: _, customCityLocation: __, ...chosen } = params;
  return {
    params,
    dateFilter,
    setDateFilter,
    minRadius,
    setMinRadius,
    maxRadius,
    setMaxRadius,
    minPrice,
    setMinPrice,
    maxPrice,
    setMaxPrice,
    neighborhoodsSelected: neighborhoods,
    whereOption,
    setWhereOption,
    customCityLocation,
    setCustomCityLocation,
    locationLoading: isNearMe && locationLoading,
    locationDenied,
    isReset: dequal(chosen, UNFILTERED) && dequal(dateFilter, DEFAULT_DATE_FILTER),
  };
}

/**
 * All of this travels as one context value, so a change to one filter renders every consumer
 * again, whichever fields it reads.
 */
function useExplorePageState(link: ParsedExploreParams) {
  const filters = useFilters(link);
  const { isAccountSession } = useSession();
  const forYou = useExperiment({
    experimentKey: ExperimentKey.EXPLORE_FOR_YOU_TAB_EXPERIMENT,
    enabled: isAccountSession,
  });
  const videoGate = useFeatureGate({ featureFlagKey: FeatureFlag.EVENT_VIDEO_FLYER });
  const header = useComponentSize();
  return {
    ...filters,
    defaultSortOption: forYou.value ? ('forYou' as const) : ('Trending' as const),
    // A browser lays out a hidden screen with no height, so an estimate takes its place.
    searchAndTabSectionHeight: header.size?.height || normalize(100),
    searchAndTabSectionOnLayout: header.onLayout,
    isExploreVideoFeatureFlagEnabled: videoGate.value,
  };
}

/**
 * Null stands for a missing provider. The hook below turns it into an error, so its callers can
 * destructure the result without a check.
 */
const ExplorePageContext = createContext<ReturnType<typeof useExplorePageState> | null>(null);

type Props = PropsWithChildren<{ parsedSearchParams: ParsedExploreParams }>;

/** The filters of the explore screen. The link gives only their first values. */
export function ExplorePageContextProvider({ parsedSearchParams, children }: Props) {
  return <ExplorePageContext value={useExplorePageState(parsedSearchParams)}>{children}</ExplorePageContext>;
}

export function useExplorePageContext() {
  const state = useContext(ExplorePageContext);
  if (!state) throw new Error('useExplorePageContext must be used within <ExplorePageContextProvider/>');
  return state;
}

function useMultiSelect<Value>(initial: Value[]) {
  const [selected, setSelected] = useState(initial);
  return {
    selected,
    isSelected: (value: Value) => selected.includes(value),
    // The updater form works from the latest list, so two toggles before a render both count. With
    // [a, b], toggling b gives [a] and toggling c gives [a, b, c].
    toggle: (value: Value) =>
      setSelected((values) =>
        values.includes(value) ? values.filter((other) => other !== value) : [...values, value],
      ),
    clear: () => setSelected([]),
  };
}
