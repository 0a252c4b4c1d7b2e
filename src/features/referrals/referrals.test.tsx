import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { SHARECUT_KEY } from '@/domain/links/referrals';
import { VexoSecureStore } from '@/services/session/secureStore';
import { connectDebitCard } from '../../../server/world/sharecuts/sharecuts';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { AccountSharecutButton } from './AccountSharecutButton';
import { DashboardPage } from './DashboardPage';
import { useSharecut } from './useSharecut';
import { useSharecutExperiment } from './useSharecutExperiment';

let mockIsInFront = true;
const mockListeners = new Set<() => void>();
jest.mock('@/shell/navigation/useIsAppActive', () => ({
  useIsAppActive: () =>
    require('react').useSyncExternalStore(
      (listener: () => void) => {
        mockListeners.add(listener);
        return () => mockListeners.delete(listener);
      },
      () => mockIsInFront,
    ),
}));

const putInFront = (isInFront: boolean) =>
  act(() => {
    mockIsInFront = isInFront;
    for (const tell of mockListeners) tell();
  });

test('the link shows on the return from the browser in which a card was connected', async () => {
  signInAs('ada');
  renderInApp(<DashboardPage />);
  await screen.findByText('Connect a debit card to view your link!');
  expect(screen.getByText('$12.00')).toBeVisible();

  putInFront(false);
  connectDebitCard(localServer.world, sample.account('ada')._id);
  const release = localServer.hold('sharecuts.getSharecutEligibility');
  putInFront(true);
  await waitFor(() => expect(localServer.callsTo('sharecuts.getAffiliations')).toHaveLength(2));
  expect(screen.getByText('Connect a debit card to view your link!')).toBeVisible();

  release();
  expect(await screen.findByText(/\/e\/kinetic\?a=/)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Payouts' })).toBeVisible();
});

test('a visitor gets the way to the web site, and nothing is asked for them', async () => {
  renderInApp(<DashboardPage />);
  await screen.findByRole('button', { name: 'Payouts' });
  await answered();
  expect(localServer.callsTo('sharecuts.getSharecutEligibility')).toEqual([]);
  expect(localServer.callsTo('sharecuts.getAffiliations')).toEqual([]);
});

function Profile() {
  const { setShouldOpenSharecut } = useSharecut();
  return (
    <>
      <Button title="Make a link" onPress={() => setShouldOpenSharecut(true)} />
      <AccountSharecutButton />
    </>
  );
}

test('a new link opens the dashboard by itself', async () => {
  signInAs('ben');
  renderInApp(<Profile />);
  fireEvent.press(await screen.findByText('Make a link'));
  await waitFor(() => expect(currentAddress()).toBe('/sc/dashboard'));
});

function Visit({ slug, url }: { slug: string; url: string }) {
  const { value, setSharecutKey, setEventId } = useSharecutExperiment();
  const arrive = () => setSharecutKey(slug).then(() => setEventId(sample.event(url)._id));
  return (
    <>
      <Button title="Arrive" onPress={arrive} />
      <Text>{`takes part: ${value}`}</Text>
    </>
  );
}

test.each([
  ['sc-picks', 'neon-harbour', true],
  ['sc-picks', 'last-call', false],
  ['rooftops', 'neon-harbour', false],
])('who came by the playlist %s takes part on %s: %s', async (slug, url, takesPart) => {
  await VexoSecureStore.removeItem(SHARECUT_KEY);
  renderInApp(<Visit slug={slug} url={url} />);
  fireEvent.press(await screen.findByText('Arrive'));
  await answered();
  expect(await screen.findByText(`takes part: ${takesPart}`)).toBeVisible();
  expect(await VexoSecureStore.getItem(SHARECUT_KEY)).toBe(slug.startsWith('sc-') ? slug : null);
});

test.each([
  ['ada', 1],
  ['ben', 0],
])('outside the experiment only who can be paid has the button: %s', async (who, buttons) => {
  localServer.world.switches.experiments.open_sharecut_v2 = { enabled: false };
  signInAs(who);
  renderInApp(<Profile />);
  await screen.findByText('Make a link');
  await answered();
  expect(screen.queryAllByText('Sharecut').length).toBe(buttons);
});
