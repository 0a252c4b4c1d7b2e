import { type RawParams, useRouteParams } from '../routeParams';
import { DEFAULT_HOME_TAB_COORDINATES, getParsedHomeTabParams } from './homeTabParams';

const read = (raw: RawParams) => ({ coordinates: DEFAULT_HOME_TAB_COORDINATES, ...getParsedHomeTabParams(raw) });

export const useHomeTabSearchParams = () => useRouteParams(read);
