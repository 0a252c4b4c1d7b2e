import { usePathname } from 'expo-router';
import { z } from 'zod';
import { isFilledText, type Reading, textParams, useReportedParams } from './reportedParams';
import { type RawParams, strictParams, useRouteParams } from './routeParams';

export const useEventSearchParams = textParams('useEventSearchParams', 'eventId');
export const useEventGroupSearchParams = textParams('useEventGroupSearchParams', 'eventId', 'groupId');
export const useOrderSearchParams = textParams('useOrderSearchParams', 'orderId');
export const usePayoutMethodSearchParams = textParams('usePayoutMethodSearchParams', 'payoutMethodId');
export const useTapToPayCheckoutSearchParams = textParams('useTapToPayCheckoutSearchParams', 'eventId', 'groupId');

const GROUP_IN_PATH = /\/groups\/([0-9a-f]{24})(?:\/|$)/i;

const groupInPath = (path: string) => GROUP_IN_PATH.exec(path)?.[1];

function readGroup(raw: RawParams, path: string): Reading<{ groupId: string }> {
  const groupId = isFilledText(raw.groupId) ? raw.groupId : groupInPath(path);
  return groupId
    ? { params: { groupId }, faults: [] }
    : { params: { groupId: '' }, faults: [['groupId', raw.groupId]] };
}

export const useGroupSearchParams = () => useReportedParams('useGroupSearchParams', readGroup, usePathname());

const readIfFilled = ({ eventId, groupId }: RawParams, path: string) => ({
  eventId: isFilledText(eventId) ? eventId : undefined,
  groupId: groupInPath(path) ?? (isFilledText(groupId) ? groupId : undefined),
});

/**
 * Layouts are drawn before their parameters are there, so here both may be missing. A layout's own organization is the
 * one that it was opened with, also when another has taken its place.
 */
export const useSafeEventGroupSearchParams = () => useRouteParams(readIfFilled, usePathname());

const readFinance = ({ showGettingStarted }: RawParams) => ({ showGettingStarted: showGettingStarted === 'true' });
const readOrders = ({ showPending }: RawParams) => ({ showPending: showPending === 'true' });
const readTapToPay = ({ openSetupSheet }: RawParams) => ({ openSetupSheet: openSetupSheet === 'true' });

export const useOrgDashboardFinancePageSearchParams = () => ({
  ...useRouteParams(readFinance),
  ...useGroupSearchParams(),
});
export const useOrgOrdersPageSearchParams = () => useRouteParams(readOrders);
export const useTapToPaySettingsPageParams = () => useRouteParams(readTapToPay);

export const useUpdateGroupCustomLinkSearchParams = strictParams(
  z.object({ linkIndex: z.coerce.number().optional() }),
  'Invalid update group custom link search params',
);

export const multiSessionEventPagesParamsSchema = z.object({
  groupId: z.string(),
  mseId: z.string(),
  from: z.string().optional(),
});

/** The parameters of the pages on which an organizer manages a series. */
export const useGetMultiSessionEventPagesParams = strictParams(
  multiSessionEventPagesParamsSchema,
  'Invalid series management page search params',
);
