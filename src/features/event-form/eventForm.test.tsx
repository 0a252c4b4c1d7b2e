import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as ImagePicker from 'expo-image-picker';
import { type ComponentType, useState } from 'react';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { BackHandler } from 'react-native';
import { EventVisualsCombinedStartEnd } from '@/features/event-visuals/EventVisualsCombinedStartEnd';
import type { EventVisualsControl, EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPageWrapper } from '@/features/event-visuals/EventVisualsPageWrapper';
import { openFile } from '@/platform/other-apps/openFile';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { calculateContrast } from '@/ui/foundation/tokens/colorMath';
import { answered, gone, localServer, renderInApp, sample } from '../../../test/localServer';
import { EventVisualsCustomSections } from './EventVisualsCustomSections';
import { EventVisualsEventDetails } from './EventVisualsEventDetails';
import { EventVisualsFlyerColorSong } from './EventVisualsFlyerColorSong';
import { useTimezoneOfVenue } from './useTimezoneOfVenue';
import { GooglePlacesLabeledInput } from './venue/GooglePlacesLabeledInput';

jest.mock('expo-image-picker');
jest.mock('@/platform/other-apps/openFile');

const complete: EventVisualsFormValues = {
  _id: 'event',
  name: 'Late Ferry',
  timezone: 'America/New_York',
  startUtc: '2099-07-05T01:00:00.000Z',
  endUtc: '2099-07-05T03:00:00.000Z',
  venue: { name: 'Pier', address: '2 Furman Street' },
  location: { type: 'Point', coordinates: [-74, 40.7] },
  accentColor: '#aa0000',
  performanceCategory: 'Event Features',
};

type Block = ComponentType<{ control: EventVisualsControl }>;
let form: UseFormReturn<EventVisualsFormValues>;

function Editor({ Block, values }: { Block: Block; values: Partial<EventVisualsFormValues> }) {
  form = useForm({ mode: 'onTouched', defaultValues: { ...complete, ...values } });
  const { isValid, dirtyFields } = form.formState;
  const isDirty = Object.keys(dirtyFields).length > 0;
  return (
    <EventVisualsPageWrapper control={form.control} isDirty={isDirty} isValid={isValid} onPressSave={jest.fn()}>
      <Block control={form.control} />
    </EventVisualsPageWrapper>
  );
}

async function edit(Block: Block, values: Partial<EventVisualsFormValues> = {}) {
  renderInApp(<Editor Block={Block} values={values} />);
  await screen.findByText('Edit event');
  await answered();
}

const Details: Block = ({ control }) => (
  <EventVisualsEventDetails
    control={control}
    zone={useTimezoneOfVenue(form)}
    type="edit"
    event={{ flyerPalette: { vibrant: '#0000ff', broken: 'none' } }}
    isVideoProcessing={false}
    openImagePickerModal={jest.fn()}
    openVideoPickerModal={jest.fn()}
  />
);

const TwoPairs: Block = ({ control }) => {
  const [hasSecond, setHasSecond] = useState(true);
  const [first] = useState(<EventVisualsCombinedStartEnd control={control} />);
  return (
    <>
      {first}
      {hasSecond && <EventVisualsCombinedStartEnd control={control} />}
      <Pressable role="button" aria-label="Close the sheet" onPress={() => setHasSecond(false)} />
    </>
  );
};

const Flyer: Block = ({ control }) => <EventVisualsFlyerColorSong control={control} openImagePickerModal={jest.fn()} />;

const press = async (name: string | RegExp, role = 'button') => {
  const found = await screen.findAllByRole(role, { name });
  await act(async () => fireEvent.press(found[found.length - 1]));
};
const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const becomesValid = (isValid: boolean) => waitFor(() => expect(form.formState.isValid).toBe(isValid));

/** Picks a day in the picker, as the browser shows it. */
async function pickDate(field: RegExp, day: string) {
  await press(field);
  fireEvent(screen.getByLabelText('Date'), 'change', { target: { value: day } });
  await press('Confirm');
}

async function chooseAddress(typed: string, suggestion: RegExp) {
  await type('Address', typed);
  await press(suggestion);
}

test('leaving asks only when something was changed, valid or not', async () => {
  await edit(Details, { name: '' });
  await press('Back');
  expect(screen.queryByText('Are you sure?')).toBeNull();

  screen.unmount();
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await edit(Details);
  await type('Event name', 'Early Ferry');
  const pressBackButton = () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  for (const leave of [pressBackButton, () => press('Cancel')]) {
    await act(async () => void leave());
    await screen.findByText('You will lose any unsaved changes');
    await press('Keep editing');
    await gone('You will lose any unsaved changes');
  }
});

describe('start and end', () => {
  const WRONG_ORDER = 'End date must be after start date';

  test('are shown and picked on the clocks of the event, and the red line goes when the other one is corrected', async () => {
    await edit(Details);
    await pickDate(/^Start: 7\/4\/99 9:00 PM/, '2099-12-24');
    expect(form.getValues('startUtc')).toBe('2099-12-25T02:00:00.000Z');
    await screen.findByText(WRONG_ORDER);

    await pickDate(/^End/, '2099-12-24');
    await gone(WRONG_ORDER);
    await becomesValid(true);
  });

  test('a past day is not taken, and a first pick does not complain of the other date', async () => {
    await edit(Details, { startUtc: undefined, endUtc: undefined });
    await pickDate(/^Start/, '2001-01-01');
    await screen.findByText(/^Please pick .* or later\.$/);
    fireEvent(screen.getByLabelText('Date'), 'change', { target: { value: '2099-01-01' } });
    await press('Confirm');
    await answered();
    expect([form.getValues('startUtc')?.slice(0, 7), screen.queryByText(WRONG_ORDER)]).toEqual(['2099-01', null]);
  });

  test('stay required after a second pair, as in a sheet, has gone', async () => {
    await edit(TwoPairs, { endUtc: undefined });
    await press('Close the sheet');
    expect(form.formState.isValid).toBe(false);
    await act(async () => expect(await form.trigger()).toBe(false));
  });
});

describe('the address', () => {
  test('must be chosen, and be more than a city', async () => {
    await edit(Details);
    await type('Address', 'Los Ang');
    await act(async () => fireEvent(screen.getByLabelText('Address'), 'blur', {}));
    await screen.findByText('Please select an address from the dropdown');

    await chooseAddress('Los Angeles', /^Los Angeles/);
    await screen.findByText(/^Select a more specific location/);
    await becomesValid(false);
    expect(form.getValues(['location', 'timezone'])).toEqual([complete.location, complete.timezone]);

    await chooseAddress('Vanished', /Vanished Ballroom/);
    await screen.findByText('Event address is required');
  });

  test('may be a city while vague places are allowed', async () => {
    localServer.world.switches.gates.block_generic_event_locations = false;
    await edit(Details);
    await chooseAddress('Los Angeles', /^Los Angeles/);
    await waitFor(() => expect(form.getValues('timezone')).toBe('America/Los_Angeles'));
    await becomesValid(true);
  });

  test('in another zone moves the event there, at the same time of day', async () => {
    const act = { id: 'a', name: 'Anna', link: 'https://example.org', avi: 'https://example.org/a.jpg' };
    await edit(Details, { lineup: [{ ...act, time: { start: '2099-07-05T02:00:00.000Z' } }, act] });
    await chooseAddress('Sunset', /Sunset Yard/);
    await screen.findByText(/updated the timezone to Pacific Time/);
    expect(form.getValues()).toMatchObject({
      timezone: 'America/Los_Angeles',
      startUtc: '2099-07-05T04:00:00.000Z',
      endUtc: '2099-07-05T06:00:00.000Z',
      lineup: [{ ...act, time: { start: '2099-07-05T05:00:00.000Z' } }, act],
      venue: { name: 'Pier', address: expect.stringContaining('Sunset Boulevard'), googlePlaceId: expect.any(String) },
      location: { type: 'Point', coordinates: [expect.closeTo(-118.3, 0), expect.closeTo(34.1, 0)] },
    });
    await becomesValid(true);
  });

  test('whose zone was lost says so, and moves the event after a retry', async () => {
    await edit(Details);
    const mend = localServer.cutOff('utils.getTimezoneMutation');
    await chooseAddress('Sunset', /Sunset Yard/);
    await screen.findByText("Couldn't look up this place's timezone");
    mend();
    await press('Try again');
    await waitFor(() => expect(form.getValues('startUtc')).toBe('2099-07-05T04:00:00.000Z'));
  });

  test('a late zone of an earlier place is dropped', async () => {
    await edit(Details);
    const release = localServer.hold('utils.getTimezoneMutation');
    await chooseAddress('Sunset', /Sunset Yard/);
    await waitFor(() => expect(localServer.callsTo('utils.getTimezoneMutation')).toHaveLength(1));
    localServer.intercept('utils.getTimezoneMutation', (answer) => answer());
    await chooseAddress('Pier H', /Pier Hall/);
    await waitFor(() => expect(localServer.callsTo('utils.getTimezoneMutation')).toHaveLength(2));
    release();
    await answered();
    expect(form.getValues(['timezone', 'startUtc'])).toEqual([complete.timezone, complete.startUtc]);
  });
});

test('a password is needed exactly while its switch is on', async () => {
  await edit(Details);
  for (const isValid of [false, true, false]) {
    await press('Password Protected Event', 'switch');
    await becomesValid(isValid);
  }
  await type('Event Page Password', 'moonflower');
  await becomesValid(true);
});

test('a colour that was cancelled is not stored by the next save', async () => {
  await edit(Details);
  await press('Theme');
  await press('Color #0000ff');
  expect(screen.queryByLabelText('Color none')).toBeNull();
  await press('Cancel');

  await press('Theme');
  await press('Dark mode', 'radio');
  await press('Save');
  expect(form.getValues(['accentColor', 'lightmode'])).toEqual(['#aa0000', false]);

  await press('Theme');
  await press('Color #0000ff');
  await press('Light mode', 'radio');
  await press('Save');
  const { accentColor = '', lightmode } = form.getValues();
  expect([accentColor.slice(-2), lightmode]).toEqual(['ff', true]);
  expect(calculateContrast(accentColor, '#000000')).toBeGreaterThanOrEqual(4.5);
});

test('a song is found, chosen and removed', async () => {
  await edit(Flyer, { flyer: sample.event('neon-harbour').flyer });
  await press('Add a song');
  await type('Search for a song', 'zzz');
  await screen.findByText('No songs found');
  const mend = localServer.cutOff('utils.getSpotifySongs');
  await type('Search for a song', 'harbour');
  await screen.findByText('Something went wrong');
  mend();
  await press('Try again');
  await press(/Night Swim/);
  expect(form.getValues('song')).toMatchObject({ name: 'Night Swim', albumCover: '' });

  await press(/^Change the song/);
  await press('Remove the song');
  expect(form.getValues('song')).toBeNull();
});

describe('the lineup', () => {
  const artistInformation = { provider: 'spotify', spotifyArtistId: '1', actType: 'HEADLINER', popularity: 9 } as const;
  const entry = (name: string) => ({ id: name, name, link: 'https://example.org', avi: 'https://example.org/a.jpg' });

  function pickPhoto(file: () => Promise<Blob>) {
    jest.mocked(ImagePicker.requestMediaLibraryPermissionsAsync).mockResolvedValue({ status: 'granted' } as never);
    jest.mocked(ImagePicker.launchImageLibraryAsync).mockResolvedValue({ assets: [{ uri: 'photo' }] } as never);
    jest.mocked(openFile).mockImplementation(file);
    return press('Photo').then(() => press('Choose from library'));
  }

  test('an entry says what it lacks, and waits for its photo', async () => {
    await edit(EventVisualsCustomSections);
    await press('Add Features');
    await type('Name', 'Anna');
    await press('Save');
    await screen.findByText('Please add a photo. Please enter a valid link.');

    await pickPhoto(() => Promise.reject(new Error('The file is gone')));
    await screen.findByText('Error uploading image.');
    await pickPhoto(async () => ({ size: 5 * 1024 * 1024 + 1 }) as Blob);
    await screen.findByText('Please upload an image smaller than 5MB.');

    const release = localServer.hold('images.getImageUploadIntent');
    const gif = Buffer.from('R0lGODlhAQABAIAAAP8AAP///yH5BAAAAAAALAAAAAABAAEAAAICRAEAOw==', 'base64');
    await pickPhoto(async () => new Blob([gif]));
    await type('Link', ' example.org/anna ');
    await screen.findByRole('button', { name: 'Save', busy: true });
    release();
    await gone(/Please add a photo/);
    await press('Save');
    expect(form.getValues('lineup')).toMatchObject([
      { name: 'Anna', link: 'https://example.org/anna', avi: expect.stringContaining('/pictures/uploads/') },
    ]);
  });

  test('an update takes stored nulls, and keeps what the sheet does not show', async () => {
    const stored = { ...entry('Bert'), description: null, time: null, artistInformation } as never;
    await edit(EventVisualsCustomSections, { lineup: [entry('Anna'), stored, entry('Cara')] });
    await press('Edit Bert');
    await type('Name', 'Berta');
    await press('Update');
    await press('Edit Anna');
    await press('Delete');
    expect(form.getValues('lineup')).toMatchObject([{ name: 'Berta', artistInformation }, { name: 'Cara' }]);
  });

  test('sets are shown and set in the time of the event', async () => {
    const time = { start: '2099-07-05T02:00:00.000Z', end: '2099-07-05T03:30:00.000Z' };
    await edit(EventVisualsCustomSections, { lineup: [{ ...entry('Anna'), time }] });
    await screen.findByText('10:00 PM - 11:30 PM');
    await press('Edit Anna');
    await press('Start time: 10:00 PM');
    await screen.findByText('Timezone: America, New York');
  });

  test('unticking the box gives the title back', async () => {
    await edit(EventVisualsCustomSections, { lineup: [entry('Anna')], performanceCategory: 'Sponsors' });
    await press("Customize this section's title", 'checkbox');
    expect(form.getValues('performanceCategory')).toBe('Event Features');
    await press("Customize this section's title", 'checkbox');
    expect(screen.getByLabelText('Lineup section title').props.value).toBe('Event Features');
  });
});

test('a pasted video is checked, shown, taken and removed', async () => {
  await edit(EventVisualsCustomSections);
  await press('Add Video');
  await type('Search for a YouTube video', 'zzz');
  await press('Paste a YouTube URL instead');
  await type('Paste a YouTube URL', 'https://youtube.com/shorts/dQw4w9WgXcQ');
  await press('Done');
  await screen.findByText('Invalid YouTube URL. Note: YouTube Shorts are not supported.');

  await type('Paste a YouTube URL', 'youtube.com/WATCH?V=dQw4w9WgXcQ&t=42');
  await press('Done');
  expect(form.getValues('youtubeLink')).toBeUndefined();
  await press('Done');
  expect(form.getValues('youtubeLink')).toBe('https://youtube.com/WATCH?V=dQw4w9WgXcQ');

  await press('Remove the YouTube video');
  await press('Remove');
  expect(form.getValues('youtubeLink')).toBeNull();
});

test('a labelled field that takes only chosen places holds nothing of what is typed', async () => {
  await edit(({ control }) => (
    <GooglePlacesLabeledInput control={control} name="venue" label="Place" allowOnlyApiResults />
  ));
  await type('Place', '89 South');
  expect(form.getValues('venue')).toEqual(complete.venue);
  await press(/89 South/);
  await waitFor(() => expect(form.getValues('venue')).toMatchObject({ country: 'US', location: { type: 'Point' } }));
});

test.each([true, false])('video flyers and the feed can be chosen: %s', async (isOn) => {
  const { gates } = localServer.world.switches;
  Object.assign(gates, { event_video_flyer: isOn, event_activity_feed_organizer_facing: isOn });
  await edit(Details);
  await screen.findByText('Font');
  for (const text of ['Video', 'Enable Event Activity']) expect(screen.queryAllByText(text).length).toBe(Number(isOn));
});
