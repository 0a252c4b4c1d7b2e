import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient, trpc } from '@/services/api/trpc';
import { localServer, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
import { OrganizerTOSModal } from './OrganizerTOSModal';

const start = async (place?: Parameters<typeof renderInApp>[1]) => {
  renderInApp(
    <BottomSheetModalProvider>
      <Text>Home</Text>
      <OrganizerTOSModal />
    </BottomSheetModalProvider>,
    place,
  );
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
  fireEvent.press(submit());
  expect(await screen.findByText('Terms Accepted')).toBeVisible();
  expect(screen.queryByText(TITLE)).toBeNull();

  act(() => signInAs('ben'));
  expect(await screen.findByText(TITLE)).toBeVisible();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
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
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText(TITLE)).toBeNull();
});
