/*
 * Runs the waitlist tab against the local test server, in its old look, from a failed load through
 * a retry to the end of the list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { TabBarSettingsContext } from '@/ui/foundation/layout/TabBarSettings';
import { localServer, renderInApp, signInAs } from '../../../../test/localServer';
import { WaitlistedTickets } from './WaitlistedTickets';

/**
 * The tab bar's settings come from a context, which the test has to supply itself. The callbacks
 * do nothing, as no card is opened here.
 */
const openTab = () =>
  renderInApp(
    <TabBarSettingsContext value={{ height: 0, onPressOverrides: {}, setOnPressOverrides: () => {} }}>
      <WaitlistedTickets
        search=""
        viewWidth={390}
        topInset={0}
        listHeaderStyle={{}}
        onOpenOrder={() => {}}
        onOpenWaitlistEntry={() => {}}
        refetchIncomingTransfers={async () => {}}
      />
    </TabBarSettingsContext>,
  );

test('the old waitlist cards come five at a time, and a failure is not taken for an empty list', async () => {
  // With the flag off, the tab picks the old list, the one with the "Show More" footer.
  localServer.world.switches.gates[FeatureFlag.NEW_ORDER_LIST_STYLING] = false;
  // Must come before the tab opens, so that the very first load fails.
  const mend = localServer.cutOff('waitlist.getActiveWaitlistEntriesForUser');
  signInAs('dan');
  openTab();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The connection is mended before the press; otherwise the retry would fail like the first load.
  mend();
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getAllByText('Waitlisted')).toHaveLength(5));
  // The end text appears only after the press, so the first five were not yet all.
  fireEvent.press(screen.getByText('Show More'));
  await screen.findByText('No more waitlisted tickets to show');
});
