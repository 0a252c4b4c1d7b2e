import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { newObjectId } from '@/domain/ids';
import { localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from './optInRecords';
import { useAccountGroupOptIns } from './useAccountGroupOptIns';
import { useOptInWithFollow } from './useOptInWithFollow';

type Choice = 'yes' | 'no-application' | 'no-subaccount';

function Offer({ groupId }: { groupId: string }) {
  const optIns = useAccountGroupOptIns({ groupId, location: 'receipt-page' });
  const { groupOptIns, isLoading, displaySMSOptIn, updateGroupOptIn } = optIns;
  const { onUnfollow } = useOptInWithFollow({ groupId, entityDisplayName: 'Harbour Nights', location: 'receipt-page' });
  if (isLoading) return null;
  const sender = /from (.+) at the phone/.exec(optIns.checkoutAgreementString('Harbour Nights'))?.[1];
  return (
    <>
      <Text>{displaySMSOptIn ? `may turn on texts from ${sender}` : 'nothing to turn on'}</Text>
      <Button title="Unfollow" onPress={onUnfollow} />
      <Text>{`group: ${groupOptIns?.optIns.smsOptIn}`}</Text>
      {groupOptIns && (
        <Button title="On" onPress={() => updateGroupOptIn(updateGroupSmsOptIn({ prev: groupOptIns, value: true }))} />
      )}
    </>
  );
}

function start(platform: Choice, group?: Choice) {
  signInAs('ada');
  const { world } = localServer;
  const accountId = [...world.accounts.values()].find(({ username }) => username === 'ada')?._id ?? '';
  const [groupId] = world.groups.keys();
  const marketing = { smsOptIn: platform };
  world.optIns = [{ id: newObjectId(), accountId, optInType: 'vexo-sms', optIns: { marketing } }];
  if (group) {
    world.optIns.push({ id: newObjectId(), accountId, groupId, optInType: 'group-sms', optIns: { smsOptIn: group } });
  }
  renderInApp(<Offer groupId={groupId} />);
}

test.each<[Choice, Choice | undefined, string]>([
  ['yes', 'yes', 'nothing to turn on'],
  ['yes', undefined, 'may turn on texts from Harbour Nights'],
  ['yes', 'no-application', 'may turn on texts from Harbour Nights'],
  ['yes', 'no-subaccount', 'nothing to turn on'],
  ['no-application', 'yes', 'may turn on texts from Vexo and Harbour Nights'],
  ['no-application', 'no-subaccount', 'may turn on texts from Vexo and Harbour Nights'],
  ['no-subaccount', undefined, 'nothing to turn on'],
])('texts from the platform: %s, from the organization: %s', async (platform, group, offer) => {
  start(platform, group);
  expect(await screen.findByText(offer)).toBeVisible();
});

test('who has no number is not asked for texts to it', async () => {
  sample.account('ada').phone = undefined;
  start('no-application');
  expect(await screen.findByText('nothing to turn on')).toBeVisible();
});

test('a lost answer is no "no": nobody is asked again, and who unfollows gets no more texts', async () => {
  const mend = localServer.cutOff('optIns.getAccountOptIns');
  start('yes', 'yes');
  expect(await screen.findByText('nothing to turn on')).toBeVisible();
  mend();
  fireEvent.press(screen.getByText('Unfollow'));
  await waitFor(() => expect(localServer.world.optIns[1].optIns).toMatchObject({ smsOptIn: 'no-application' }));
});

test('an answer that could not be saved goes back', async () => {
  start('yes', 'no-application');
  const turnOn = await screen.findByText('On');
  localServer.breakNetwork();
  fireEvent.press(turnOn);
  expect(await screen.findByText('Check your connection and try again.')).toBeVisible();
  expect(screen.getByText('group: no-application')).toBeVisible();

  localServer.mendNetwork();
  fireEvent.press(screen.getByText('On'));
  expect(await screen.findByText('group: yes')).toBeVisible();
  await waitFor(() => expect(localServer.world.optIns[1].optIns).toEqual({ smsOptIn: 'yes' }));
});

test('only a "START" of their own brings back who replied "STOP"', () => {
  const toastError = jest.fn();
  const prev = {
    id: 'a',
    optInType: 'vexo-sms' as const,
    optIns: {
      marketing: { smsOptIn: 'no-subaccount' as const },
      transactional: { smsOptIn: 'no-application' as const },
    },
  };
  expect(updateAccountSmsOptInPreferences({ prev, value: true, toastError }).optIns).toEqual({
    marketing: { smsOptIn: 'no-subaccount' },
    transactional: { smsOptIn: 'yes' },
  });
  expect(toastError).toHaveBeenCalledTimes(1);
  expect(updateAccountSmsOptInPreferences({ prev, value: true, type: 'marketing' })).toEqual(prev);
});
