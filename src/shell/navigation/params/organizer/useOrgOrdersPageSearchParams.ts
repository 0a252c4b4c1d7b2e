import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ showPending }: RawParams) => ({ showPending: showPending === 'true' });

export const useOrgOrdersPageSearchParams = () => useRouteParams(read);
