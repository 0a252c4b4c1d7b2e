import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { type StackOptions, stackOptions } from '@/shell/navigation/stackOptions';
import { SentryBoundary } from '@/shell/page/SentryBoundary';

const { noHeader, noAnimation, fadeAnimation } = stackOptions;
const noSwipeBack = { gestureEnabled: false };
const swipeFromAnywhere = { fullScreenGestureEnabled: true };

const screens: [route: string, options?: StackOptions][] = [
  ['index', { ...noHeader, ...noAnimation, ...noSwipeBack }],
  ['(tabs)', { ...noHeader, ...noAnimation, ...noSwipeBack }],
  ['(eventPage)/e/[url]', { ...noHeader, ...swipeFromAnywhere }],
  ['(eventPage)/f/[url]/index', { ...noHeader, ...swipeFromAnywhere }],
  ['(profiles)/g/[identifier]'],
  ['(profiles)/p/[identifier]'],
  ['receipt/[receiptId]', { ...noHeader, ...fadeAnimation }],
  ['edit-visuals/index', { ...noHeader, ...noSwipeBack }],
  ['orders/transfer-tickets/[orderId]/index', { ...noHeader, ...fadeAnimation }],
  ['orders/transfer-tickets/[orderId]/add-recipient', { ...noHeader, ...fadeAnimation }],
  ['orders/transfer-tickets/[orderId]/confirm', { ...noHeader, ...fadeAnimation }],
  ['orders/transfer-tickets/[orderId]/done', { ...noHeader, ...fadeAnimation }],
  ['orders/transfers/[orderId]/index'],
  ['orders/transfers/[orderId]/[transferId]/index', noHeader],
  ['orders/return/[orderId]/index', { ...noHeader, ...fadeAnimation }],
  ['waitlist/[waitlistEntryId]/index', { ...noHeader, ...noSwipeBack }],
  ['(multiSessionEventPage)/series/[url]'],
  ['(multiSessionEventPage)/s/[hexUrl]'],
  ['c/[slug]', noHeader],
  ['search/index', fadeAnimation],
  ['search/events', fadeAnimation],
  ['search/organizations', fadeAnimation],
  ['search/accounts', fadeAnimation],
];

const routes = screens.map(([route]) => route);
const routeOptions = Object.fromEntries(screens.flatMap(([route, options]) => (options ? [[route, options]] : [])));

/** The main stack: the tabs and every full-screen route. */
export function BaseStack() {
  useFeatureFlagFocusListener({}); // back in the main stack, gates belong to no organization and no event
  return (
    <SentryBoundary>
      <StackNavigator routes={routes} routeOptions={routeOptions} />
    </SentryBoundary>
  );
}
