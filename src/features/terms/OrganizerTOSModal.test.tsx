import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient, trpc } from '@/services/api/trpc';
import { answered, localServer, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
import { OrganizerTOSModal } from './OrganizerTOSModal';

const Screen = () => (
  <>
    <Text onPress={useBottomSheetModal().dismissAll}>Home</Text>
    <OrganizerTOSModal />
  </>
);

const start = async (place?: Parameters<typeof renderInApp>[1]) => {
  renderInApp(<Screen />, place);
  await screen.findByText('Home');
};
const TITLE = 'Updates to our Terms of Service';
const statusKey = trpc.termsAcceptance.getTermsAcceptanceStatusProcedure.pathKey();
const statuses = () => queryClient.getQueriesData({ queryKey: statusKey }).flatMap(([, status]) => status ?? []);

beforeEach(() => {
  localServer.world.termsAcceptances.length = 0;
});

test('each account accepts for itself', async () => {
  signInAs('ada');
  await start();
  expect(await screen.findByText(TITLE)).toBeVisible();
  expect(screen.getByText(/^By pressing .+ effective January 5, 2026\.$/)).toBeVisible();
  const submit = () => screen.getByRole('button', { name: 'Submit & close' });
  expect(submit()).toBeDisabled();

  fireEvent.press(screen.getByRole('checkbox'));
  localServer.breakNetwork();
  fireEvent.press(submit());
  expect(await screen.findByText(/^Failed to accept terms\./)).toBeVisible();
  expect(screen.getByRole('checkbox')).toBeChecked();

  localServer.mendNetwork();
  fireEvent.press(await screen.findByRole('button', { name: 'Submit & close' }));
  expect(await screen.findByText('Terms Accepted')).toBeVisible();
  expect(screen.queryByText(TITLE)).toBeNull();

  act(() => signInAs('ben'));
  expect(await screen.findByText(TITLE)).toBeVisible();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('only accepting closes the sheet, and that does not wait for the new status', async () => {
  signInAs('ada');
  await start();
  await screen.findByText(TITLE);
  fireEvent.press(screen.getByText('Home'));
  expect(await screen.findByText(TITLE)).toBeVisible();

  const answer = localServer.hold('termsAcceptance.getTermsAcceptanceStatusProcedure');
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Submit & close' }));
  await waitForElementToBeRemoved(() => screen.queryByText(TITLE));
  expect(screen.queryByText('Terms Accepted')).toBeNull();
  answer();
  await screen.findByText('Terms Accepted');
});

test('terms that were replaced while the app was open give way to the new ones', async () => {
  signInAs('ada');
  const replace = localServer.intercept('termsOfService.getTermsOfServiceProcedure', async (answer) => {
    const text = await (await answer()).text();
    return new Response(text.replace('terms-2026-01', 'terms-2025-01').replace('2026-01-05', '2025-01-05'));
  });
  await start();
  await screen.findByText(/effective January 5, 2025/);
  replace();
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Submit & close' }));
  await screen.findByText(/^The terms have changed/);
  await screen.findByText(/effective January 5, 2026/);
  expect(screen.getByRole('checkbox')).not.toBeChecked();

  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Submit & close' }));
  await screen.findByText('Terms Accepted');
});

test('a status that got lost locks nobody out', async () => {
  signInAs('ada');
  localServer.cutOff('termsAcceptance.getTermsAcceptanceStatusProcedure');
  await start();
  await answered();
  expect(localServer.callsTo('termsAcceptance.getTermsAcceptanceStatusProcedure')).not.toEqual([]);
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('nobody is asked during onboarding', async () => {
  signInAs('ada');
  await start({ route: '(intro)/welcome', url: '/welcome' });
  await waitFor(() => expect(statuses()).toHaveLength(1));
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('door staff are not asked', async () => {
  signInWithPin();
  await start();
  await answered();
  expect(screen.queryByText(TITLE)).toBeNull();
});
