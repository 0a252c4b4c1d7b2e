import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactElement } from 'react';
import { happened } from '@/services/api/happened';
import { answered, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { CreateOrganization } from './CreateOrganization';
import { CustomLinks } from './CustomLinks';
import { CreateOrganizationContextProvider } from './create/CreateOrganizationContext';
import { OrganizationContactInfo } from './OrganizationContactInfo';
import { OrganizationDescription } from './OrganizationDescription';
import { OrganizationSettings } from './OrganizationSettings';
import { OrganizationSocialMedia } from './OrganizationSocialMedia';
import { OrgName } from './OrgName';
import { UpdateCustomLink } from './UpdateCustomLink';

// A screen alone has no header to send its form from.
jest.mock('@/shell/page/NativeHeader', () => ({
  NativeHeader: ({ headerRight }: { headerRight?: ReactElement }) => headerRight ?? null,
}));

const mockTrackEvent = jest.fn();
jest.mock('@/services/telemetry/useMixpanel', () => ({
  ...jest.requireActual('@/services/telemetry/useMixpanel'),
  useMixpanel: () => ({ trackEvent: mockTrackEvent }),
}));

const SAVE = 'groups.updateGroupSettings';
const CHECK = 'groups.checkGroupUrlIsUnique';
const LINKS = 'groups.updateGroupCustomLinks';
const FAILED = 'Something went wrong updating your group settings.';

const harbour = () => sample.group('harbour-nights');
const button = (name: string) => screen.getByRole('button', { name });
const enabled = (name: string) => screen.findByRole('button', { name, disabled: false });
const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const submit = async (name = 'Done') => {
  const submitButton = await enabled(name);
  await act(async () => fireEvent(submitButton, 'pressIn'));
};
const sent = () => localServer.callsTo(SAVE).map((input) => (input as { updates: object }).updates);

async function open(page: ReactElement, { who = 'olivia', query = '' } = {}) {
  signInAs(who);
  renderInApp(page, {
    route: 'groups/[groupId]/page',
    url: `/groups/${harbour()._id}/page${query}`,
  });
  await answered();
}

describe('the settings page', () => {
  test('turns away who may only read the organization', async () => {
    await open(<OrganizationSettings />, { who: 'walt' });
    await screen.findByText("Sorry, you don't have permission to view this page.");
  });

  test('says so when the record does not come', async () => {
    const mend = localServer.cutOff('groups.getGroup');
    await open(<OrganizationSettings />);
    const retry = await screen.findByText('Try again');
    mend();
    fireEvent.press(retry);
    await screen.findByText('Instagram, X, Website');
  });

  test('sends two flips one after the other, and takes a failed one back', async () => {
    await open(<OrganizationSettings />);
    const attendees = await screen.findByRole('switch');
    const release = localServer.hold(SAVE);
    fireEvent.press(attendees);
    await waitFor(() => expect(sent()).toHaveLength(1));
    await act(async () => fireEvent.press(attendees));
    expect(sent()).toHaveLength(1);
    release();
    await answered();
    expect(sent()).toEqual([{ displayAttendeeCount: false }, { displayAttendeeCount: true }]);

    let fail = () => {};
    const failure = new Promise<never>((_, reject) => {
      fail = () => reject(new TypeError('Network request failed'));
    });
    const mend = localServer.intercept(SAVE, () => failure);
    fireEvent.press(attendees);
    await waitFor(() => expect(attendees).not.toBeChecked());
    fail();
    await screen.findByText(FAILED);
    await waitFor(() => expect(attendees).toBeChecked());

    mend();
    harbour().displayAttendeeCount = false;
    await act(() => happened('groupSettingsChanged'));
    await waitFor(() => expect(attendees).not.toBeChecked());
  });
});

describe('the name page', () => {
  test('checks only valid addresses, and saves the new one alone once it is free', async () => {
    await open(<OrgName />);
    await screen.findByLabelText('URL available');
    await type('Profile URL', 'Small Hours');
    screen.getByText('Please enter a valid URL');
    screen.getByText('Profile URL must only contain lowercase letters, numbers, and dashes');
    await type('Profile URL', 'small-hours');
    await screen.findByText('That URL is taken');
    expect(button('Done')).toBeDisabled();

    await type('Profile URL', 'harbour');
    await submit();
    await screen.findByText('Group settings updated!');
    expect(sent()).toEqual([{ url: 'harbour' }]);
    expect(JSON.stringify(localServer.callsTo(CHECK))).not.toContain('Small Hours');
  });

  test('asks again after a failed check', async () => {
    const mend = localServer.cutOff(CHECK);
    await open(<OrgName />);
    await waitFor(() => expect(localServer.callsTo(CHECK)).not.toHaveLength(0));
    await answered();
    mend();
    await screen.findByLabelText('URL available');
  });
});

test('the contact form keeps what is typed when the record changes, and is at rest once it is saved', async () => {
  await open(<OrganizationContactInfo />);
  await type('Phone', '+1212');
  screen.getByText('Please enter a valid mobile phone number.');
  await type('Phone', '+12125550141');
  harbour().contactEmail = 'new@example.com';
  await act(() => happened('groupSettingsChanged'));
  await screen.findByDisplayValue('new@example.com');

  await submit();
  await waitFor(() => expect(harbour().contactPhone).toBe('+1 212 555 0141'));
  await answered();
  await type('Phone', '+1212555014');
  await type('Phone', '+12125550141');
  expect(button('Done')).toBeDisabled();
  expect(mockTrackEvent.mock.calls).toEqual([
    [{ eventName: 'Mobile-  Phone Change Success-  Contact Info Organizer Settings' }],
  ]);

  await type('Phone', '+1');
  await submit();
  await waitFor(() => expect(screen.getByLabelText('Phone')).toHaveDisplayValue(''));
  expect(sent()).toEqual([{ contactPhone: '+1 212 555 0141' }, { contactPhone: '' }]);
});

test('the contact page sends once for each Done, and again after a failure', async () => {
  await open(<OrganizationContactInfo />);
  await type('Email', 'New@Example.com ');
  const mend = localServer.cutOff(SAVE);
  await submit();
  await screen.findByText(FAILED);
  mend();
  const release = localServer.hold(SAVE);
  await submit();
  expect(button('Done')).toBeDisabled();
  release();
  await waitFor(() => expect(harbour().contactEmail).toBe('new@example.com'));
});

test('the social page tells of a stored address that keeps it from being saved', async () => {
  harbour().website = '@harbournights';
  await open(<OrganizationSocialMedia />);
  await screen.findByText('Invalid URL');
});

test('the social page sends only what differs', async () => {
  await open(<OrganizationSocialMedia />);
  await type('Website', '@harbour');
  screen.getByText('Invalid URL');
  await type('Website', harbour().website);
  expect(button('Done')).toBeDisabled();
  await type('Instagram', '@Harbour');
  await submit();
  await screen.findByText('Group settings updated!');
  expect(sent()).toEqual([{ instagram: 'Harbour' }]);
});

test.each([
  ['website', OrganizationSocialMedia, { Website: 'https://a.com' }, { website: 'https://a.com' }],
  ['phone number', OrganizationContactInfo, { Phone: '+12125550141' }, { contactPhone: '+1 212 555 0141' }],
  ['link', UpdateCustomLink, { Title: 'Menu', URL: 'a.com' }, { links: [{ title: 'Menu', url: 'https://a.com' }] }],
])('an organization that comes without its empty fields gets its first %s', async (_, Settings, typed, stored) => {
  localServer.becomeLean();
  harbour().links = [];
  await open(<Settings />);
  for (const [label, text] of Object.entries(typed)) await type(label, text);
  await submit();
  await waitFor(() => expect(harbour()).toMatchObject(stored));
});

test.each([
  ['is there again', 'All night long', () => {}],
  ['gives way to what a colleague has written since', 'Theirs', () => Object.assign(harbour(), { bio: 'Theirs' })],
])('a description whose save failed after its page had closed %s', async (_, shown, meanwhile) => {
  await open(<OrganizationDescription />);
  localServer.cutOff(SAVE);
  await type('Description', 'All night long');
  await submit();
  await screen.findByText(FAILED);

  meanwhile();
  harbour().name = 'Harbour Days';
  await open(<OrgName />);
  await waitFor(() => expect(screen.getByLabelText('Name')).toHaveDisplayValue('Harbour Days'));
  await open(<OrganizationDescription />);
  expect(screen.getByLabelText('Description')).toHaveDisplayValue(shown);
});

test('an address whose save failed after its page was left is there again', async () => {
  await open(<OrganizationContactInfo />);
  const release = localServer.hold(SAVE);
  await type('Email', 'new@example.com');
  await submit();
  act(() => router.replace('/elsewhere'));
  localServer.breakNetwork();
  release();
  await screen.findByText(FAILED);
  localServer.mendNetwork();
  await open(<OrganizationContactInfo />);
  expect(screen.getByLabelText('Email')).toHaveDisplayValue('new@example.com');
});

test('a refused name does not come back', async () => {
  await open(<OrgName />);
  const mend = localServer.refuse(SAVE, 'Once every 14 days.');
  await type('Name', 'Harbour Days');
  await submit();
  await screen.findByText('Once every 14 days.');
  mend();
  await open(<OrgName />);
  await type('Profile URL', 'harbour');
  await submit();
  await waitFor(() => expect(harbour()).toMatchObject({ name: 'Harbour Nights', url: 'harbour' }));
});

describe('custom links', () => {
  async function remove(title: string) {
    fireEvent.press(await enabled(`Remove ${title}`));
    expect(button(`Delete ${title}`)).toBeDisabled();
    fireEvent.press(await enabled(`Delete ${title}`));
    await gone(title);
  }

  test('two quick deletes take the two links that were meant', async () => {
    const menu = { title: 'Menu', url: 'https://www.example.com/menu' };
    harbour().links = [...harbour().links, menu];
    await open(<CustomLinks />);
    const release = localServer.hold(LINKS);
    await remove('Getting here by ferry');
    await remove('Lost and found');
    expect(localServer.callsTo(LINKS)).toHaveLength(1);
    release();
    await answered();
    expect(harbour().links).toEqual([menu]);
    screen.getByText('example.com');
  });

  test('deletes that fail come back, also without a network', async () => {
    await open(<CustomLinks />);
    let fail = () => {};
    localServer.intercept(
      LINKS,
      () =>
        new Promise((_, reject) => {
          fail = () => reject(new TypeError('Network request failed'));
        }),
    );
    await remove('Getting here by ferry');
    await remove('Lost and found');
    localServer.breakNetwork();
    fail();
    await screen.findByText(FAILED);
    await screen.findByText('Getting here by ferry');
    screen.getByText('Lost and found');
  });

  test('a place past the end adds a link, with its scheme', async () => {
    await open(<UpdateCustomLink />, { query: '?linkIndex=2' });
    await type('Title', 'Menu');
    await type('URL', 'hello world');
    screen.getByText('Invalid URL');
    await type('URL', ' example.com/Menu ');
    await submit();
    await screen.findByText('Custom link updated');
    expect(harbour().links[2]).toEqual({ title: 'Menu', url: 'https://example.com/Menu' });
  });

  test('a new link that was not saved is there again, and no more once it is', async () => {
    await open(<UpdateCustomLink />);
    const mend = localServer.cutOff(LINKS);
    await type('Title', 'Menu');
    await type('URL', 'example.com/menu');
    await submit();
    await screen.findByText(FAILED);
    mend();
    await open(<UpdateCustomLink />);
    await submit();
    await waitFor(() => expect(harbour().links[2]).toEqual({ title: 'Menu', url: 'https://example.com/menu' }));
    await open(<UpdateCustomLink />);
    expect(screen.getByLabelText('Title')).toHaveDisplayValue('');
  });

  test('an edit can be saved again after a failure, and then be taken back', async () => {
    await open(<UpdateCustomLink />, { query: '?linkIndex=1' });
    screen.getByDisplayValue('Lost and found');
    expect(button('Save')).toBeDisabled();
    const mend = localServer.cutOff(LINKS);
    await type('Title', 'Cloakroom');
    await submit('Save');
    await screen.findByText(FAILED);
    mend();
    await submit('Save');
    await answered();
    expect(harbour().links[1].title).toBe('Cloakroom');
    expect(button('Save')).toBeDisabled();

    await type('Title', 'Lost and found');
    await submit('Save');
    await answered();
    expect(harbour().links[1].title).toBe('Lost and found');
  });
});

test('an organization whose answer got lost is made once', async () => {
  signInAs('ben');
  renderInApp(
    <CreateOrganizationContextProvider>
      <CreateOrganization />
    </CreateOrganizationContextProvider>,
  );
  const mend = localServer.loseAnswers('groups.createNewGroup');
  fireEvent.changeText(await screen.findByLabelText('What is your organization called?'), 'Abbey Nights');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('Check your connection and try again.');
  await answered();

  mend();
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('Successfully created organization!');
  expect((await localServer.as('ben').accounts.getAllGroups.query()).groups).toMatchObject([{ name: 'Abbey Nights' }]);
});
