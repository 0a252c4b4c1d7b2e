import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppState } from 'react-native';
import { ExperimentKey, FeatureFlag } from '@/domain/featureFlags';
import { AccountSettingsScreen } from '@/features/account/AccountSettingsScreen';
import { TapToPayCheckoutPage } from '@/features/door-sales/TapToPayCheckoutPage';
import { EventPageAtUrl } from '@/features/event/EventPageAtUrl';
import { EditEventVisualsPage } from '@/features/event-editor/EditEventVisualsPage';
import { ExplorePageWrapper } from '@/features/explore/ExplorePageWrapper';
import { OrdersPage } from '@/features/orders/OrdersPage';
import { AccountSharecutButton } from '@/features/referrals/AccountSharecutButton';
import { Scan } from '@/features/scanner/Scan';
import { TabBarSettingsContext } from '@/ui/foundation/layout/TabBarSettings';
import { answered, localServer, renderInApp, sample, signInAs } from '../../test/localServer';
import { allowLocation } from '../../test/position';
import { SheetHost } from '../../test/SheetHost';

// The sample world has every feature on, so no other test sees a screen without them.

jest.mock('@/platform/device/buildInfo', () => ({ buildInfo: { isSandboxClient: false } }));

const tabBar = { height: 0, onPressOverrides: {}, setOnPressOverrides: () => {} };
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
const count = (text: string | RegExp) => screen.queryAllByText(text, { includeHiddenElements: true }).length;

function open(who: string, page: ReactElement, route = 'index', url = '/') {
  signInAs(who);
  renderInApp(
    <TabBarSettingsContext value={tabBar}>
      <SheetHost>{page}</SheetHost>
    </TabBarSettingsContext>,
    { route, url },
  );
}

function openAtTheDoor(page: ReactElement) {
  const { groupId, _id } = sample.event('neon-harbour');
  open('olivia', page, 'groups/[groupId]/event/[eventId]', `/groups/${groupId}/event/${_id}`);
}

const openOrder = (who: string, url: string) => async () => {
  open(who, <OrdersPage />, 'orders', `/orders?accountOrderId=${sample.order(who, url)._id}`);
  await screen.findByText('Add to Calendar');
};

const openEvent = (url: string) => async () => {
  open('ada', <EventPageAtUrl />, 'e/[url]', `/e/${url}`);
  await screen.findByRole('button', { name: 'Contact' });
};

async function openEditor() {
  open('olivia', <EditEventVisualsPage />, 'edit', `/edit?eventId=${sample.event('neon-harbour')._id}`);
  await screen.findByLabelText('Event name');
}

async function openScannerOptions() {
  openAtTheDoor(<Scan />);
  await press('Sell at the door');
}

async function openDoorPayment() {
  openAtTheDoor(<TapToPayCheckoutPage />);
  await press('Increase General');
  await press('Checkout');
  await screen.findByText('Including fees and taxes');
}

async function openSettings() {
  open('ada', <AccountSettingsScreen />);
  await screen.findByText('Logout');
}

async function openExplore() {
  open('ada', <ExplorePageWrapper />);
  await screen.findByLabelText('Flyer of Neon Harbour');
}

beforeEach(() => {
  AppState.currentState = 'active';
  allowLocation();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
});

type Switch = FeatureFlag | ExperimentKey;

test.each<[string, () => unknown, Partial<Record<Switch, string | RegExp>>]>([
  ['an event', openEvent('neon-harbour'), { [FeatureFlag.EVENT_ACTIVITY_FEED]: 'View event activity' }],
  ['a date of a series', openEvent('tuesday-jazz'), { [FeatureFlag.MULTISESSIONEVENTS_PUBLIC]: 'Part of a series' }],
  [
    'an RSVP',
    openOrder('ada', 'rooftop-rsvp'),
    { [FeatureFlag.CANCEL_RSVP]: 'Cancel RSVP', [FeatureFlag.WAITLIST_USER_FACING]: 'Waitlist' },
  ],
  [
    'an order that is being returned',
    openOrder('cleo', 'velvet-hour'),
    { [FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING]: /^Return (pending|ticket to waitlist)$/ },
  ],
  [
    'the editor',
    openEditor,
    {
      [FeatureFlag.EVENT_VIDEO_FLYER]: 'Video',
      [FeatureFlag.EVENT_ACTIVITY_FEED_ORGANIZER_FACING]: 'Enable Event Activity',
    },
  ],
  ['the scanner', openScannerOptions, { [FeatureFlag.NFC_MEMBERSHIP_SCAN]: 'Check-In' }],
  ['a sale at the door', openDoorPayment, { [FeatureFlag.IPP_MANUAL_CARD_ENTRY]: 'Payment Method' }],
  ['the settings', openSettings, { [FeatureFlag.SPOTIFY_MOBILE_OAUTH]: 'Connect Spotify' }],
  ['explore', openExplore, { [ExperimentKey.EXPLORE_FOR_YOU_TAB_EXPERIMENT]: 'For You' }],
  ['a profile', () => open('ben', <AccountSharecutButton />), { [ExperimentKey.OPEN_SHARECUT_V2]: 'Sharecut' }],
])('%s loses what its switches bring', async (_, openScreen, features) => {
  const texts = Object.values(features);
  await openScreen();
  await waitFor(() => expect(texts.filter((text) => !count(text))).toEqual([]));
  await answered();
  screen.unmount();

  const { gates, experiments } = localServer.world.switches;
  for (const key of Object.keys(features)) (key in gates ? gates : experiments)[key] = false;
  await openScreen();
  await answered();
  expect(texts.filter(count)).toEqual([]);
});
