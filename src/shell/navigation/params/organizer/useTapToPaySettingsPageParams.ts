import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ openSetupSheet }: RawParams) => ({ openSetupSheet: openSetupSheet === 'true' });

export const useTapToPaySettingsPageParams = () => useRouteParams(read);
