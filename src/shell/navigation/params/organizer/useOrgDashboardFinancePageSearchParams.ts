import { type RawParams, useRouteParams } from '../routeParams';
import { useGroupSearchParams } from './useGroupSearchParams';

const read = ({ showGettingStarted }: RawParams) => ({ showGettingStarted: showGettingStarted === 'true' });

export const useOrgDashboardFinancePageSearchParams = () => ({ ...useRouteParams(read), ...useGroupSearchParams() });
