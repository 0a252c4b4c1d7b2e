import { DEFAULT_HOME_TAB_COORDINATES, getParsedHomeTabParams } from './homeTabParams';
import { type RawParams, useRouteParams } from './routeParams';

const read = (raw: RawParams) => ({ coordinates: DEFAULT_HOME_TAB_COORDINATES, ...getParsedHomeTabParams(raw) });

export const useHomeTabSearchParams = () => useRouteParams(read);
