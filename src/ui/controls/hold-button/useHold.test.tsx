import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { useHold } from './useHold';

const onRelease = jest.fn();
beforeEach(() => onRelease.mockClear());

let gesture: ReturnType<typeof useHold>['gesture'];
let isArmed: boolean;

function Button() {
  ({ gesture, isArmed } = useHold({ pressDuration: 1000, enabled: true, onRelease }));
  return (
    <GestureDetector gesture={gesture}>
      <View />
    </GestureDetector>
  );
}

test.each([
  ['on the button', State.END, 1],
  ['elsewhere', State.CANCELLED, 0],
])('a hold that ends %s', async (_, end, releases) => {
  render(<Button />);
  await act(async () => fireGestureHandler(gesture, [{ state: State.BEGAN }, { state: State.ACTIVE }, { state: end }]));
  expect(onRelease).toHaveBeenCalledTimes(releases);
  expect(isArmed).toBe(false);
});
