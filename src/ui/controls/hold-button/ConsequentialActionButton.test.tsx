import { act, render, screen } from '@testing-library/react-native';
import { alertQueue } from '@/platform/dialogs/alertQueue';
import { ConsequentialActionButton } from './ConsequentialActionButton';

test.each([
  ['Android', 'onAccessibilityAction'],
  ['iOS', 'onAccessibilityTap'],
])('a screen reader on %s confirms in place of holding, and a spent button asks no more', (_, activate) => {
  const onRelease = jest.fn();
  render(
    <ConsequentialActionButton oneTimeUse onRelease={onRelease}>
      Delete
    </ConsequentialActionButton>,
  );
  // The system sends these actions to disabled buttons too, which `fireEvent` wouldn't.
  const doubleTap = () => screen.getByRole('button', { name: 'Delete' }).props[activate]();

  doubleTap();
  expect(onRelease).not.toHaveBeenCalled();
  act(() => alertQueue.answer(alertQueue.current()?.buttons.find(({ text }) => text === 'Confirm')));
  expect(onRelease).toHaveBeenCalledTimes(1);

  doubleTap();
  expect(alertQueue.current()).toBeUndefined();
});
