import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { renderInApp } from '../../../../../test/localServer';
import { EventLineupSection } from './EventLineupSection';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => openURL.mockClear());

const start = async (link: string, time: { start?: string } = { start: '2027-01-03T03:00:00.000Z' }) => {
  renderInApp(
    <EventPageContextProvider palette={getEventPagePalette({ lightMode: true, accentColor: '#FFCC00' })} eventId="">
      <EventLineupSection
        lineup={[{ name: 'Ines Calder', avi: '', link, time }]}
        timezone="America/New_York"
        performanceCategory="Music"
      />
    </EventPageContextProvider>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Open the link of Ines Calder' }));
};

test.each([
  ['https://www.example.com/ines', 'Open on example.com', 'https://www.example.com/ines'],
  ['soundcloud.com/ines', 'Open external site', 'https://soundcloud.com/ines'],
  ['intent://scan', 'Open external site', undefined],
])('the link %s leads to a web site or nowhere', async (link, label, address) => {
  await start(link);
  fireEvent.press(await screen.findByRole('button', { name: label }));
  await act(async () => {});
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
});

test('a set is shown in the time of the event, and without an end only its start', async () => {
  await start('');
  expect(screen.getByText('10:00 PM - ')).toBeVisible();
  expect(screen.queryByText('Open External Link')).toBeNull();
});

test('a set without times has none', async () => {
  await start('', {});
  expect(screen.queryByText(/-/)).toBeNull();
});
