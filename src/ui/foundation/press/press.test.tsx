import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { Colors } from '../tokens/colors';
import { normalize } from '../tokens/measures';
import { Button } from './Button';
import { CircleButton } from './CircleButton';
import { LegacyButton } from './LegacyButton';
import { getButtonStyles } from './legacyButtonStyles';
import { PressableScaled } from './PressableScaled';
import { TemporarySmallButton } from './TemporarySmallButton';

const calls: string[] = [];
jest.mock('@/services/telemetry/useMixpanel', () => ({
  useMixpanel: () => ({
    trackEvent: async ({ eventName }: { eventName: string }) => {
      calls.push(eventName);
    },
  }),
}));
jest.mock('./haptics', () => ({ haptic: (impulse: string) => calls.push(impulse) }));
beforeEach(() => calls.splice(0));

const button = () => screen.getByRole('button');

test('a completed press is tracked, felt and handled, in this order', () => {
  render(
    <PressableScaled withHaptic mixpanelParams={{ eventName: 'Mobile- Follow' }} onPress={() => calls.push('handler')}>
      <Text>Follow</Text>
    </PressableScaled>,
  );
  fireEvent.press(button());
  expect(calls).toEqual(['Mobile- Follow', 'light', 'handler']);
});

test.each([
  ['PressableScaled', <PressableScaled key="p" disabled withHaptic onPress={() => calls.push('handler')} />],
  ['LegacyButton', <LegacyButton key="l" loading withHaptic onPress={() => calls.push('handler')} />],
  ['CircleButton', <CircleButton key="c" type="heart" disabled withHaptic onPress={() => calls.push('handler')} />],
  ['Button', <Button key="b" loading disabled={false} onPress={() => calls.push('handler')} />],
])('an inactive %s does nothing', (_, element) => {
  render(element);
  fireEvent.press(button());
  expect(calls).toEqual([]);
});

test('an inactive button loses the colours and the border of its variant', () => {
  expect(StyleSheet.flatten(getButtonStyles('outline', true))).toMatchObject({
    backgroundColor: Colors.backgroundMediumDark,
    borderColor: 'transparent',
    borderWidth: normalize(1),
  });
});

test('a loading LegacyButton shows a spinner and its own text instead of label and icon', () => {
  render(
    <LegacyButton loading loadingText="Saving" icon={<Text>icon</Text>}>
      Save
    </LegacyButton>,
  );
  expect(screen.getByText('Saving')).toBeVisible();
  expect(screen.UNSAFE_getByType(ActivityIndicator).props.size).toBe(16);
  expect(screen.queryByText('Save')).toBeNull();
  expect(screen.queryByText('icon')).toBeNull();
});

test('nested styles reach the label, the last one winning', () => {
  render(
    <TemporarySmallButton textStyle={[[{ color: 'red' }], [{ color: 'blue' }]]}>{3} tickets</TemporarySmallButton>,
  );
  expect(screen.getByText('3 tickets')).toHaveStyle({ color: 'blue', fontSize: normalize(12) });
});

test('the own press handlers of a Button run beside its motion', () => {
  render(<Button onPressIn={() => calls.push('in')} onPressOut={() => calls.push('out')} />);
  fireEvent(button(), 'pressIn');
  fireEvent(button(), 'pressOut');
  expect(calls).toEqual(['in', 'out']);
});
