/*
 * Drives the event form, the page before it and the organization chooser through a rendered app,
 * against a server whose data the tests can reach directly. A test signs in, changes the server's
 * world or the way it answers, then presses and types as a user would. What it checks is the
 * address, the calls the server received, the texts on screen or the stored record itself. Changes
 * to the world have to be in place before the page loads them, so open applies its details before
 * it renders.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as ImagePicker from 'expo-image-picker';
import { getLocales } from 'expo-localization';
import { router } from 'expo-router';
import { keepWallClock } from '@/domain/dates/timezones';
import { openFile } from '@/platform/other-apps/openFile';
import { pendingEventIdOf } from '../../../server/world/sample/organizers/editor';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { SheetHost } from '../../../test/SheetHost';
import { CreateEvent } from './CreateEvent';
import { CreateEventIntroPage } from './CreateEventIntroPage';
import { CreateEventChooseGroupModal } from './choose-group/CreateEventChooseGroupModal';

jest.mock('expo-image-picker');
jest.mock('@/platform/other-apps/openFile');

// An action sheet shown through this ref picks its first entry, index 0, at once, so no test has
// to press inside a native menu. The rest of the module stays real.
jest.mock('@/ui/controls/context-menu/ActionSheetProvider', () => ({
  ...jest.requireActual('@/ui/controls/context-menu/ActionSheetProvider'),
  actionSheetRef: {
    current: { showActionSheetWithOptions: (_menu: object, choose: (at: number) => void) => choose(0) },
  },
}));

/**
 * The prefix "mock" is required: Jest lifts mock calls above the imports and lets their factories
 * use outer variables only under such names.
 */
const mockTrack = jest.fn();
// The real settings become the prototype, so every setting but mixpanelKey is still read from
// them.
jest.mock('@/platform/device/settings', () => ({
  settings: Object.create(jest.requireActual('@/platform/device/settings').settings, { mixpanelKey: { value: 'key' } }),
}));
// mockTrack is read when startMixpanel is called, not when this factory runs, so the constant is
// set by then even though the mock is lifted above it.
jest.mock('@/platform/vendors/mixpanel', () => ({
  startMixpanel: async () => ({ registerSuperProperties() {}, identify() {}, track: mockTrack }),
}));

// With advanceTimers the fake clock also moves along with real time, so waiting queries still
// finish, while pass can jump ahead to an autosave.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const UPDATE = 'pendingEvents.updatePendingEvent';

/**
 * Lays the details over the stored record before rendering, so the form loads the changed one. A
 * detail given as undefined overwrites the stored value, since Object.assign copies it too. The
 * returned function reads the server's record anew at each call, and so shows what has been saved
 * since.
 */
function open(name: 'N1' | 'N2', details = {}) {
  signInAs('olivia');
  const _id = pendingEventIdOf(name);
  Object.assign(localServer.world.pendingEvents.get(_id)?.details ?? {}, details);
  renderInApp(
    <SheetHost>
      <CreateEvent />
    </SheetHost>,
    { route: 'create', url: `/create?pendingEventId=${_id}` },
  );
  return () => localServer.world.pendingEvents.get(_id)?.details;
}

// "Save" slides in, but nothing moves in a test, where it stays hidden from screen readers.
const press = async (name: string) => {
  // Waits for the button to be there and then to be enabled, because a press fired at a disabled
  // button does nothing and the test would fail only later, at some other line. The name must be
  // on screen once: findByText rejects several matches.
  const button = await screen.findByText(name, { includeHiddenElements: true });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};
/**
 * The typed name reaches the record only with a later save, so tests that need it stored go on
 * with pass, a press on "Save" or an unmount.
 */
const rename = async (name: string) => {
  fireEvent.changeText(await screen.findByLabelText('Event name'), name);
  await answered();
};
/**
 * The async variant lets promises settle between timers, so a request started by a timer can go on
 * within the same call. Being inside act, the resulting renders are done when it returns.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// Both presses are fired without an await between them, so the second arrives while the first is
// still at work.
test('two presses on a card begin one event', async () => {
  renderInApp(<CreateEventIntroPage />);
  const card = await screen.findByRole('button', { name: 'RSVP Only' });
  fireEvent.press(card);
  fireEvent.press(card);
  await waitFor(() => expect(currentAddress()).toMatch(/^\/create\?pendingEventId=\w+$/));
  expect(localServer.callsTo('pendingEvents.createPendingEvent')).toHaveLength(1);
});

test('the form saves itself while it is valid and when it is left, and keeps its accent', async () => {
  const stored = open('N1');
  await rename('');
  await pass(2000);
  // An empty name makes the form invalid, so two seconds later the record still has the name it
  // was opened with.
  expect(stored()?.name).toBe('Neon Harbour Encore');

  await rename('Encore');
  await pass(2000);
  await answered();
  expect(stored()).toMatchObject({ name: 'Encore', accentColor: '#FF8800' });

  await rename('At the last moment');
  // No pass comes before this, so it is the save on leaving, not the timed one, that has to carry
  // the last name.
  screen.unmount();
  await waitFor(() => expect(stored()?.name).toBe('At the last moment'));
});

test.each(['flyer', 'startUtc', 'endUtc'])(
  'without its %s an event is not saved, whatever was opened',
  async (field) => {
    open('N1', { [field]: undefined });
    await press('Flyer');
    await screen.findByText('Select a Flyer');
    // The form has a "Cancel" of its own beneath the sheet. The last match is the sheet's.
    fireEvent.press(screen.getAllByText('Cancel').slice(-1)[0]);
    await gone('Select a Flyer');
    await rename('Encore');
    // The rename gives the form something to save, so a disabled button here is due to the missing
    // field and not to an unchanged form.
    expect(screen.getByText('Save', { includeHiddenElements: true })).toBeDisabled();
  },
);

test('what was typed last is launched, though an autosave is slow and the sheet opens under the keys', async () => {
  const stored = open('N1');
  await rename('Older');
  // From here the autosave of "Older" is sent but gets no answer until release is called.
  const release = localServer.hold(UPDATE);
  await pass(2000);
  const sent = localServer.callsTo(UPDATE).length;
  fireEvent.changeText(screen.getByLabelText('Event name'), 'Newer');
  await press('Save');
  await pass(100);
  // The save of "Newer" waits for the one under way. Sent side by side, the two could arrive in
  // the wrong order and leave "Older" in the record.
  expect(localServer.callsTo(UPDATE)).toHaveLength(sent);

  release();
  await screen.findByText('Launch');
  expect(stored()?.name).toBe('Newer');
  // The sheet is already open and "Newer" is stored, so the launch itself has to save this last
  // change first.
  fireEvent.changeText(screen.getByLabelText('Event name'), 'Newest');
  await press('Launch');
  await waitFor(() => expect(currentAddress()).toMatch(/^\/groups\//));
  expect(stored()?.name).toBe('Newest');
});

test('an event is saved after a ticket has lost its validity period', async () => {
  const [ticket] = localServer.world.pendingEvents.get(pendingEventIdOf('N1'))?.tickets ?? [];
  // The ticket is the world's own object, not a copy, so this changes what the form is about to
  // load.
  ticket.validity = { validAfter: '2099-01-01T20:00:00.000Z', validBefore: null };
  open('N1');
  fireEvent.press(await screen.findByLabelText('Options for General'));
  fireEvent.press(await screen.findByRole('switch', { name: 'Specify Validity Period' }));
  await press('Done');
  await press('Save');
  await screen.findByText('Launch');
  // Switching the period off has to remove it altogether; an object with empty dates would not
  // pass.
  expect(localServer.world.pendingEvents.get(pendingEventIdOf('N1'))?.tickets[0].validity).toBeUndefined();
});

test("an event that was left before its place's zone had come gets it on the next visit", async () => {
  // Read before the form opens, because the save moves the stored start and the expected value
  // must be worked out from the old one.
  const { startUtc = '' } = localServer.world.pendingEvents.get(pendingEventIdOf('N1'))?.details ?? {};
  const stored = open('N1', { location: { type: 'Point', coordinates: [-118.3, 34.1] } });
  await press('Save');
  await screen.findByText('Launch');
  const timezone = 'America/Los_Angeles';
  // The start keeps its local time in the new zone: eight in the evening in New York becomes eight
  // in the evening in Los Angeles, an instant three hours later.
  expect(stored()).toMatchObject({ timezone, startUtc: keepWallClock(startUtc, 'America/New_York', timezone) });
});

test('a launch without an answer fails once, and what is pressed then is what becomes of the event', async () => {
  open('N1');
  await rename('Lost and found');
  await press('Save');
  await screen.findByText('Launch');
  const mend = localServer.loseAnswers('pendingEvents.confirmPendingEvent');
  await press('Launch');
  await screen.findByText('Error creating event');
  const saves = localServer.callsTo(UPDATE).length;
  await pass(5000);
  // Five seconds are more than an autosave takes elsewhere in these tests, so an equal count shows
  // that the failed launch does not set off further saves.
  expect(localServer.callsTo(UPDATE)).toHaveLength(saves);

  mend();
  await press('Save draft');
  await waitFor(() => expect(currentAddress()).toMatch(/^\/groups\/\w+\/event\//));
  const made = [...localServer.world.events.values()].filter(({ name }) => name === 'Lost and found');
  // The list has to hold exactly one entry. A second event from the repeated attempt would show up
  // here, and so would a status left over from the first press.
  expect(made.map(({ status }) => status)).toEqual(['draft']);
});

test('who has left is told of the launch where they are', async () => {
  open('N1');
  await rename('From afar');
  await press('Save');
  await screen.findByText('Launch');
  const launch = localServer.hold('pendingEvents.confirmPendingEvent');
  await press('Launch');
  // The launch must have reached the server before the page is left, or the test would cover
  // leaving without a launch.
  await waitFor(() => expect(localServer.callsTo('pendingEvents.confirmPendingEvent')).toHaveLength(1));
  act(() => router.replace('/home'));
  launch();
  await screen.findByText('Your event is live');
  // The message comes to the page where the user is now, and the answer does not pull them away
  // from it.
  expect(currentAddress()).toBe('/home');
});

test('who goes on typing in an event that was launched is told, and led to it', async () => {
  open('N1');
  await rename('Later');
  // Launches the event past the form, as a second device could. The form still holds an unsaved
  // name and learns of the launch only when its autosave is turned down.
  const { groupId } = await localServer.as('olivia').pendingEvents.confirmPendingEvent.mutate({
    _id: pendingEventIdOf('N1'),
    groupId: sample.group('harbour-nights')._id,
    status: 'live',
  });
  await pass(2000);
  await screen.findByText('This event has already been created.');
  await waitFor(() => expect(currentAddress()).toBe(`/groups/${groupId}`));
});

// The list of organizations fails first, then the chosen organization fails, then it is slow. In
// each state a missing answer must not be taken for "has none" or "cannot be paid", so the checks
// for absent texts stand where the data is still unknown.
test('who has organizations is never asked to name one, nor sent to the onboarding before its organization is known', async () => {
  const mend = localServer.cutOff('accounts.getAllGroups');
  open('N2');
  await press('Save');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Name your organization to continue')).toBeNull();

  mend();
  await press('Try again');
  localServer.cutOff('groups.getGroup');
  await press('Continue');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Enable Ticket Sales')).toBeNull();

  // Now the request neither fails nor succeeds, which leaves the loading state on screen long
  // enough to be looked at.
  const release = localServer.hold('groups.getGroup');
  await press('Try again');
  await screen.findByText('Loading...');
  await pass(100);
  expect(screen.queryByText('Enable Ticket Sales')).toBeNull();

  release();
  await screen.findByText('Ready to launch your 6 events?');
  await press('Save draft');
  await waitFor(() => expect(currentAddress()).toMatch(/multisessionevents\/\w+\?from=createEvent/));
  expect(currentAddress()).toContain(sample.group('harbour-nights')._id);
});

test.each([
  ['an owner', 'owner', 'Enable Ticket Sales', /\/finance/],
  ['an admin, who may not', 'admin', 'Save draft', /\/event\/\w+$/],
] as const)('leads %s on from a draft for an organization that must enable payments', async (_, role, button, next) => {
  const { _id: groupId } = sample.group('harbour-nights');
  // Both changes are made to the world's own records before open, so the first load already finds
  // an organization without payments and the role under test.
  Object.assign(sample.group('harbour-nights'), { canAcceptPayments: false });
  const team = localServer.world.memberships.find((membership) => membership.groupId === groupId);
  Object.assign(team ?? {}, { role });
  open('N1');
  await press('Save');
  await screen.findByText(role === 'owner' ? /^You must complete/ : /^An owner of your organization/);
  // The owner gets one such button, the admin none: the admin can only save the draft and lands on
  // the event's page.
  expect(screen.queryAllByText('Enable Ticket Sales')).toHaveLength(role === 'owner' ? 1 : 0);
  await press(button);
  await waitFor(() => expect(currentAddress()).toMatch(next));
  if (role === 'owner') await screen.findByText('Your event has been saved as a draft');
});

describe('on a phone from elsewhere', () => {
  const [locale] = getLocales();
  // Only the region differs from the real locale. The original is kept in locale and put back
  // after each test, since a mocked return value would otherwise last into the tests that follow.
  const travelTo = (regionCode: string) => jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
  afterEach(() => void jest.mocked(getLocales).mockReturnValue([locale]));

  test.each([
    ['DE', false],
    ['FR', true],
  ])('of %s the country of the first organization is asked for: %s', async (region, isAsked) => {
    travelTo(region);
    signInAs('ben');
    // The event's zone is Berlin in both rows. A German phone agrees with it, so the country is
    // settled and the currency becomes EUR; a French one does not, so the question appears.
    const pending = { isPaidEvent: true, defaultAttributes: { timezone: 'Europe/Berlin' }, price: 10 };
    const { pendingEventId } = await localServer.as('ben').pendingEvents.createPendingEvent.mutate(pending);
    const onChooseGroup = jest.fn(async () => {});
    renderInApp(
      <SheetHost>
        <CreateEventChooseGroupModal
          {...{ pendingEventId, onChooseGroup }}
          hasPrices
          onChangePrices={() => {}}
          onClose={() => {}}
        />
      </SheetHost>,
    );
    fireEvent.changeText(await screen.findByLabelText('Organization name'), 'Abroad');
    await answered();
    expect(!!screen.queryByLabelText('Country')).toBe(isAsked);
    // With the country still open nothing can be created, so this row ends at the disabled button.
    if (isAsked) return expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Continue');
    await waitFor(() => expect(onChooseGroup).toHaveBeenCalled());
    expect([...localServer.world.groups.values()].at(-1)).toMatchObject({ name: 'Abroad', currency: 'EUR' });
  });

  test.each(['ours', 'a lean server'])(
    'on %s nobody sells in another currency than they typed a price in without being asked',
    async (server) => {
      // The server is changed before the form opens, so that its first answers are already the
      // lean ones.
      if (server !== 'ours') localServer.becomeLean();
      travelTo('MX');
      open('N2');
      await screen.findByText(/MEX\$/);
      await press('Save');
      fireEvent.press(await screen.findByRole('radio', { name: /Gleis Neun/ }));
      await press('Continue');
      // The prices were typed in pesos, so a choice of either organization, one selling in EUR and
      // one in USD, has to stop at a question before the launch.
      await screen.findByText('Gleis Neun sells in EUR');
      fireEvent.press(screen.getAllByText('Cancel').slice(-1)[0]);
      fireEvent.press(screen.getByRole('radio', { name: /Harbour Nights/ }));
      await press('Continue');
      await screen.findByText('Harbour Nights sells in USD');
      await press('Change prices');
      // Once the peso sign is gone the prices count in the organization's currency, and the next
      // "Save" reaches the launch without asking again.
      await waitFor(() => expect(screen.queryByText(/MEX\$/)).toBeNull());
      await press('Save');
      await screen.findByText('Launch');
    },
  );

  test('an organization that tells no currency sells in dollars, and one that does not load can be asked again', async () => {
    localServer.becomeLean();
    open('N2');
    const mend = localServer.refuse('groups.getGroup', 'Broken');
    await press('Save');
    // This first retry is still refused. The one after mend gets through, so a failed retry must
    // leave the button in place.
    fireEvent.press(await screen.findByText('Try again'));
    await answered();
    mend();
    // Passes on the server's real answer with just the currency taken out.
    localServer.intercept('groups.getGroup', async (answer) => {
      const { result } = await (await answer()).json();
      delete result.data.group.currency;
      return Response.json({ result });
    });
    fireEvent.press(screen.getByText('Try again'));
    await press('Continue');
    await screen.findByText('Launch');
  });

  test('a first ticket costs what a card can be charged there', async () => {
    travelTo('HU');
    renderInApp(<CreateEventIntroPage />);
    fireEvent.press(await screen.findByRole('button', { name: 'Sell tickets' }));
    await waitFor(() => expect(localServer.callsTo('events.calculateTicketPrice')).toHaveLength(1));
    // Expects one price request, whose total of 4000 is the starting price that the intro page
    // looks up for a Hungarian phone.
    expect(localServer.callsTo('events.calculateTicketPrice')).toMatchObject([
      { ticketPriceInput: { totalPrice: 4000 } },
    ]);
  });
});

test('an event that failed to load shows no form to save over it', async () => {
  const mend = localServer.cutOff('pendingEvents.getPendingEvent');
  open('N1');
  await screen.findByText('Something went wrong');
  // A form without the loaded record would be empty, and its saves could overwrite what is stored.
  expect(screen.queryByLabelText('Event name')).toBeNull();
  mend();
  await press('Try again');
  expect(await screen.findByDisplayValue('Neon Harbour Encore')).toBeTruthy();
});

test('analytics hear of the form as it was at the press, but never of the key to it', async () => {
  open('N1');
  fireEvent.changeText(await screen.findByLabelText('Event Summary (optional)'), '');
  // Drops what was tracked while the page opened, so that only the two presses are counted below.
  mockTrack.mockClear();
  await press('Save');
  await press('Launch');
  await waitFor(() => expect(currentAddress()).toMatch(/^\/groups\//));
  // The arrays must be of equal length, so a third call would fail too. textSectionAdded is false
  // because the summary was emptied just before the press.
  expect(mockTrack.mock.calls).toMatchObject([
    ['Mobile- Create Event Clicked- Create Event', { textSectionAdded: false, paidEvent: true, authedIn: true }],
    ['Mobile- Launch Event - Create Event Checklist Popup', { hasPaymentsEnabled: true, numberOfEvents: 1 }],
  ]);
  // Searching the text of all calls finds the id at whatever depth it might be nested.
  expect(JSON.stringify(mockTrack.mock.calls)).not.toContain(pendingEventIdOf('N1'));
});

/**
 * Returns while the upload is still under way. Callers hold the upload intent beforehand, or the
 * label awaited at the end could be gone before it is seen.
 */
async function uploadFlyer() {
  const gif = Buffer.from('R0lGODlhAQABAIAAAP8AAP///yH5BAAAAAAALAAAAAABAAEAAAICRAEAOw==', 'base64');
  jest.mocked(ImagePicker.requestMediaLibraryPermissionsAsync).mockResolvedValue({ status: 'granted' } as never);
  jest.mocked(ImagePicker.launchImageLibraryAsync).mockResolvedValue({ assets: [{ uri: 'photo' }] } as never);
  jest.mocked(openFile).mockResolvedValue(new Blob([gif]));
  await press('Flyer');
  const upload = await screen.findByText('Upload an image');
  await act(async () => fireEvent.press(upload));
  await screen.findByLabelText('Uploading the flyer');
}

/**
 * The index counts from 0 in the order shown; 1 is expected to be the picture at stockPictures[1].
 */
async function pickFlyer(index: number) {
  await press('Flyer');
  fireEvent.press((await screen.findAllByLabelText(/^Picture by/))[index]);
  await gone('Select a Flyer');
}

test('a video that can be played is asked for no longer, though its picture is missing', async () => {
  const PICTURE = 'videoStreaming.getSignedThumbnailUrl.pendingEvent';
  localServer.intercept(PICTURE, async () => Response.json({ result: { data: null } }));
  open('N1', { videoFlyer: 'https://example.org/film.mp4' });
  await screen.findByLabelText('Event name');
  await pass(10_000);
  // The answer without a picture arrives, and ten seconds later it has still been asked for only
  // once.
  expect(localServer.callsTo(PICTURE)).toHaveLength(1);
});

test('who leaves a new event is asked first: while a flyer is on its way, after a change, and when that came with the page', async () => {
  const stored = open('N1', { name: '' });
  const release = localServer.hold('images.getImageUploadIntent');
  await uploadFlyer();
  await press('Cancel');
  await screen.findByText('You will lose any unsaved changes');
  await press('Keep editing');
  await gone('You will lose any unsaved changes');

  release();
  await rename('Encore');
  await pass(2000);
  await waitFor(() => expect(stored()?.name).toBe('Encore'));
  // "Encore" is already stored at this point. The question comes all the same, because saved
  // changes to a new event still count.
  await press('Cancel');
  await screen.findByText('You will lose any unsaved changes');
  await press('Keep editing');
  await gone('You will lose any unsaved changes');

  screen.unmount();
  // The same record is opened again, now with its name and flyer, and nothing is typed: content
  // that came with the page is enough for the question.
  open('N1');
  await press('Cancel');
  await screen.findByText('You will lose any unsaved changes');
  await press('Leave');
  await waitFor(() => expect(currentAddress()).toBe('/home'));
});

test('a slow upload does not replace the flyer that was chosen after it', async () => {
  const stored = open('N1');
  const { image } = localServer.world.stockPictures[1];
  const release = localServer.hold('images.getImageUploadIntent');
  await uploadFlyer();
  await pickFlyer(1);

  release();
  // Waits until the late upload has really arrived. Without this the check below could pass merely
  // because the upload was not finished.
  await waitFor(() => expect([...localServer.world.uploads.values()].at(-1)?.picture).toBeDefined());
  await answered();
  screen.unmount();
  await waitFor(() => expect(stored()?.flyer).toBe(image));
});

test('a new flyer colours the page, but not once another colour was chosen while it was on its way', async () => {
  const stored = open('N1');
  const chooseTheme = async (role: 'radio' | 'button', name: RegExp) => {
    await press('Theme');
    fireEvent.press((await screen.findAllByRole(role, { name }))[0]);
    fireEvent.press(screen.getAllByText('Save', { includeHiddenElements: true }).slice(-1)[0]);
    await gone('Choose a theme');
  };
  /** Once the form has saved itself. */
  const accent = async () => {
    await pass(2500);
    return stored()?.accentColor;
  };

  const tellColors = localServer.hold('utils.getImageColors');
  await pickFlyer(1);
  // Switching between dark and light is not a choice of colour, so the flyer's colours, held back
  // until now, must still be applied afterwards.
  for (const mode of [/Dark mode/, /Light mode/]) await chooseTheme('radio', mode);
  const before = await accent();
  tellColors();
  await waitFor(() => expect(stored()?.accentColor).not.toBe(before));
  const ofFlyer = await accent();

  const upload = localServer.hold('images.getImageUploadIntent');
  await uploadFlyer();
  await chooseTheme('button', /^Color #/);
  const chosen = await accent();
  expect(chosen).not.toBe(ofFlyer);
  upload();
  await waitFor(() => expect(stored()?.flyer).toMatch('/pictures/uploads/'));
  await answered();
  // The uploaded flyer is stored, yet the colour picked by hand during the upload remains.
  expect(await accent()).toBe(chosen);

  // That choice guards only against the flyer that was already on its way. A flyer picked later
  // colours the page again.
  await pickFlyer(2);
  await waitFor(() => expect(stored()?.accentColor).not.toBe(chosen));
});

test('an upload colours the page, though the colours of the flyer before it came meanwhile', async () => {
  const stored = open('N1');
  const accent = () => stored()?.accentColor;
  const before = accent();
  // Both answers are held before the first flyer is picked, so the test decides their order:
  // colours of the first flyer, then the upload.
  const tellColors = localServer.hold('utils.getImageColors');
  const upload = localServer.hold('images.getImageUploadIntent');
  await pickFlyer(1);
  await uploadFlyer();
  tellColors();
  await waitFor(() => expect(accent()).not.toBe(before));
  const ofFirst = accent();
  upload();
  await waitFor(() => expect(stored()?.flyer).toMatch('/pictures/uploads/'));
  // The colours that came meanwhile were set by the form, not chosen by hand, and so must not keep
  // the upload's own colours out.
  await waitFor(() => expect(accent()).not.toBe(ofFirst));
});
