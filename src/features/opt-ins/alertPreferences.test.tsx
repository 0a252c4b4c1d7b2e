import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { vexoOptIn } from '../../../server/world/opt-ins/optIns';
import { receiveReply } from '../../../server/world/opt-ins/replies';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { GroupAlertPreferences } from './GroupAlertPreferences';
import { UserAlertPreferences } from './UserAlertPreferences';

function openOwn(handle: string) {
  signInAs(handle);
  renderInApp(<UserAlertPreferences />);
  return screen.findByRole('switch', { name: 'Allow Alerts' });
}

function openGroup(handle: string, url: string) {
  signInAs(handle);
  renderInApp(<GroupAlertPreferences />, { route: '[id]', url: `/${sample.group(url)._id}` });
}

const check = (name: string) => screen.getByRole('checkbox', { name });

test('settings that were lost can be asked for again', async () => {
  const mend = localServer.cutOff('optIns.getAccountOptIns');
  signInAs('ada');
  renderInApp(<UserAlertPreferences />);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  mend();
  fireEvent.press(retry);
  await screen.findByRole('switch', { name: 'Allow Alerts' });
});

test('organizations are listed by their state, and hidden at once when alerts go off', async () => {
  const allow = await openOwn('ada');
  const rows = screen.getAllByText(/^(Subscribed|Blocked|Unsubscribed|Harbour Nights|Low Tide.*|Corner Table)$/);
  expect(rows.map(({ props }) => props.children)).toEqual([
    'Subscribed',
    'Harbour Nights',
    'Blocked',
    'Low Tide Collective',
    'Unsubscribed',
    'Corner Table',
  ]);

  const release = localServer.hold('optIns.updateAccountOptIn');
  fireEvent.press(allow);
  await gone('Subscribed');
  release();
  await answered();
  expect(allow).not.toBeChecked();

  fireEvent.press(allow);
  fireEvent.press(await screen.findByText('Harbour Nights'));
  expect(currentAddress()).toBe(`/account/accountSettings/alertPreferences/${sample.group('harbour-nights')._id}`);
});

test('a blocked kind of alert stays off, and says why', async () => {
  await openOwn('dan');
  fireEvent.press(check('Marketing Promotions'));
  expect(await screen.findByText('Error updating account. Unblock by replying "START"')).toBeVisible();
  await answered();
  expect(check('Marketing Promotions')).not.toBeChecked();
  expect(check('SMS Transactional Alerts')).toBeChecked();
});

test('a server that stores the record as it comes goes on texting about own tickets', async () => {
  localServer.becomeLean();
  await openOwn('ada');
  fireEvent.press(check('Marketing Promotions'));
  await answered();
  expect(localServer.callsTo('optIns.updateAccountOptIn')).toMatchObject([
    { optIns: { marketing: { smsOptIn: 'no-application' }, transactional: { smsOptIn: 'yes' } } },
  ]);
});

test('after a refused change the page shows what the server holds, not what was there before', async () => {
  await openOwn('ada');
  vexoOptIn(localServer.world, sample.account('ada')._id).optIns.transactional = { smsOptIn: 'no-application' };
  localServer.refuse('optIns.updateAccountOptIn', 'Not today.');
  fireEvent.press(check('Marketing Promotions'));
  await screen.findByRole('checkbox', { name: 'SMS Transactional Alerts', checked: false });
  expect(check('Marketing Promotions')).toBeChecked();
});

test('answers that all fail go back to what the server holds, each by itself', async () => {
  await openOwn('ada');
  const release = localServer.hold('optIns.updateAccountOptIn');
  fireEvent.press(check('Marketing Promotions'));
  await screen.findByRole('checkbox', { name: 'Marketing Promotions', checked: false });
  fireEvent.press(check('SMS Transactional Alerts'));
  await screen.findByRole('switch', { name: 'Allow Alerts', checked: false });
  localServer.breakNetwork();
  release();
  await answered();
  expect(check('Marketing Promotions')).toBeChecked();
  expect(check('SMS Transactional Alerts')).toBeChecked();
});

test('the switch makes the record that is missing, and tells when it cannot', async () => {
  const mend = localServer.refuse('optIns.createGroupOptIn', 'Not today.');
  openGroup('ben', 'harbour-nights');
  const alerts = await screen.findByRole('switch', { name: 'SMS Alerts' });
  fireEvent.press(alerts);
  expect(await screen.findByText('Not today.')).toBeVisible();

  mend();
  fireEvent.press(alerts);
  await screen.findAllByText('Harbour Nights');
  expect(screen.getByRole('switch', { name: 'SMS Alerts' })).toBeChecked();
});

test('a block is gone when the person comes back from sending "START"', async () => {
  const listeners: ((state: 'active') => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove() {} };
  });
  openGroup('ada', 'low-tide-collective');
  fireEvent.press(await screen.findByText('Resubscribe via SMS'));
  expect(await screen.findByText('Text message to +12125550101')).toBeVisible();
  fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByRole('switch')).toBeNull();

  receiveReply(localServer.world, { accountId: sample.account('ada')._id, to: '+12125550101', reply: 'START' });
  act(() => {
    for (const listener of listeners) listener('active');
  });
  expect(await screen.findByRole('switch', { name: 'SMS Alerts' })).toBeChecked();
});
