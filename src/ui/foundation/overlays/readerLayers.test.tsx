import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { FocusScope } from './FocusScope';
import { PageLayer, useReaderLayer } from './readerLayers';

const onLeave = jest.fn();

const Overlay = ({ name }: { name: string }) => (
  <View testID={name} {...useReaderLayer()}>
    <FocusScope onLeave={() => onLeave(name)} />
    <Text role="heading">{name}</Text>
  </View>
);

const draw = (...overlays: string[]) => (
  <View>
    <PageLayer>
      <Text role="heading">Page</Text>
    </PageLayer>
    {overlays.map((name) => (
      <Overlay key={name} name={name} />
    ))}
  </View>
);

const heard = () => screen.getAllByRole('heading').map(({ props }) => props.children);

test('a screen reader hears the topmost overlay alone, and leaves that one', () => {
  render(draw());
  expect(heard()).toEqual(['Page']);
  screen.rerender(draw('Sheet'));
  expect(heard()).toEqual(['Sheet']);
  screen.rerender(draw('Sheet', 'Dialog'));
  expect(heard()).toEqual(['Dialog']);
  fireEvent(screen.getByTestId('Dialog'), 'accessibilityEscape');
  expect(onLeave.mock.calls).toEqual([['Dialog']]);
  screen.rerender(draw('Sheet'));
  expect(heard()).toEqual(['Sheet']);
  screen.rerender(draw());
  expect(heard()).toEqual(['Page']);
});
