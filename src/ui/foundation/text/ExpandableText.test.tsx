import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ExpandableText } from './ExpandableText';

const measure = (height: number) =>
  fireEvent(screen.getByText('Bio'), 'layout', { nativeEvent: { layout: { height } } });

const draw = (props: Partial<Parameters<typeof ExpandableText>[0]> = {}) => {
  const onToggle = jest.fn();
  const onExpandableChange = jest.fn();
  render(
    <ExpandableText onToggle={onToggle} onExpandableChange={onExpandableChange} {...props}>
      <Text>Bio</Text>
    </ExpandableText>,
  );
  return { onToggle, onExpandableChange };
};

test('a tall text opens and shuts by a press, also when it became tall only later', () => {
  const { onToggle, onExpandableChange } = draw();
  for (const height of [50, 300, 310]) measure(height);
  fireEvent.press(screen.getByText('Bio'));
  fireEvent.press(screen.getByText('Bio'));
  expect(onExpandableChange.mock.calls).toEqual([[false], [true]]);
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});

test('a text exactly as high as its box has nothing to open', () => {
  const { onToggle, onExpandableChange } = draw();
  measure(100);
  fireEvent.press(screen.getByText('Bio'));
  expect(onExpandableChange).toHaveBeenCalledWith(false);
  expect(onToggle).not.toHaveBeenCalled();
});

test('a controlled text asks and waits for its caller', () => {
  const { onToggle } = draw({ isExpanded: false });
  measure(300);
  fireEvent.press(screen.getByText('Bio'));
  fireEvent.press(screen.getByText('Bio'));
  expect(onToggle.mock.calls).toEqual([[true], [true]]);
});

test('a text that only its caller opens offers no button of its own', () => {
  draw({ isExpanded: false, onToggle: undefined });
  measure(300);
  expect(screen.queryByRole('button')).toBeNull();
});
