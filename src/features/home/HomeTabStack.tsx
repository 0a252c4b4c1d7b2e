import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';
import { FilterModals } from './filters/FilterModals';
import { HomeTabFiltersProvider } from './filters/HomeTabFiltersContext';
import { HomeTabModalsProvider } from './filters/HomeTabModalsContext';

const { noHeader, noAnimation } = stackOptions;

const routeOptions = {
  'home/index': { ...noHeader, ...noAnimation },
  'discover/[slug]': noHeader,
  'discover/for-you': noHeader,
  'discover/trending': noHeader,
  'discover/spotify-taste': noHeader,
};
const routes = Object.keys(routeOptions);

/** A discover page that is opened by its link gets home below it, so that the tab leads there. */
export const unstable_settings = { anchor: 'home/index' };

/** Home and the discover pages, which share their filters. */
export const HomeTabStack = () => (
  <HomeTabFiltersProvider>
    <HomeTabModalsProvider>
      <StackNavigator routes={routes} routeOptions={routeOptions} />
      <FilterModals />
    </HomeTabModalsProvider>
  </HomeTabFiltersProvider>
);
