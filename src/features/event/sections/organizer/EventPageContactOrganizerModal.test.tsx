import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localServer, renderInApp, sample, signInAs } from '../../../../../test/localServer';
import { EventPageContactOrganizerModal } from './EventPageContactOrganizerModal';

const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

async function open() {
  renderInApp(<EventPageContactOrganizerModal eventId={sample.event('neon-harbour')._id} onClose={onClose} />);
  return screen.findByRole('button', { name: 'Submit' });
}

const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const messages = () => localServer.world.outbox;

test('a stranger says who writes, and nothing is sent twice', async () => {
  const submit = await open();
  expect(submit).toBeDisabled();
  type('Name', 'Ada St.John');
  type('Email', 'ada@example.com');
  type('Message*', 'Is there a coat check?');
  await waitFor(() => expect(submit).toBeEnabled());
  type('Email', 'ada@');
  await waitFor(() => expect(submit).toBeDisabled());
  type('Email', 'ada@example.com');
  await waitFor(() => expect(submit).toBeEnabled());
  type('Message*', 'See foo.com');
  await waitFor(() => expect(submit).toBeDisabled());
  screen.getByText('Message cannot contain non-Vexo URLs: foo.com');
  type('Message*', 'Is there a coat check?');
  await waitFor(() => expect(submit).toBeEnabled());
  fireEvent.press(screen.getByText('something else'));

  fireEvent.press(submit);
  fireEvent.press(submit);
  expect(await screen.findByText('Message sent!')).toBeVisible();
  expect(messages()).toMatchObject([
    { replyTo: 'ada@example.com', body: 'Other\n\nIs there a coat check?\n\nAda St.John, ada@example.com' },
  ]);
  expect(onClose).toHaveBeenCalled();
});

test('a message without an answer is still there to send again, and arrives once', async () => {
  signInAs('ada');
  const submit = await open();
  await waitFor(() => expect(submit).toBeEnabled());
  type('Message*', 'Is there a coat check?');
  const mend = localServer.loseAnswers('events.contactOrganizer');
  fireEvent.press(submit);
  expect(await screen.findByText('Error contacting organizer')).toBeVisible();
  expect(screen.getByLabelText('Message*')).toHaveProp('value', 'Is there a coat check?');
  expect(onClose).not.toHaveBeenCalled();

  mend();
  fireEvent.press(submit);
  await screen.findByText('Message sent!');
  expect(messages()).toHaveLength(1);
});

test('an account without a last name writes with the name that it has', async () => {
  signInAs('ben');
  const submit = await open();
  await waitFor(() => expect(submit).toBeEnabled());
  fireEvent.press(submit);
  await screen.findByText('Message sent!');
  expect(messages()).toMatchObject([{ body: expect.stringMatching(/\nBen, ben@/) }]);
});
