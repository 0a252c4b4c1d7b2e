import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ sellAtTheDoorEnabled, sellAtTheDoorDisableMessage: message }: RawParams) => ({
  sellAtTheDoorEnabled: !!sellAtTheDoorEnabled,
  sellAtTheDoorDisableMessage: typeof message === 'string' ? message : undefined,
});

export const useTicketScannerSearchParams = () => useRouteParams(read);
