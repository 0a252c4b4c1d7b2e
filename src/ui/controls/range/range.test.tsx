import { act, render, screen } from '@testing-library/react-native';
import { Marker } from './Marker';
import { RangeSelector } from './RangeSelector';
import { crossedStop, fromRightEnd, nearestStop } from './stops';

const points = [0, 60, 120, 180, 240, 300];
const options = ([0, 20, 50, 100, 200, 'infinity'] as const).map((key) => ({ key }));

test('a marker rests on the nearest stop, and a move reports the first one that it reaches', () => {
  expect(fromRightEnd(points)).toEqual([-300, -240, -180, -120, -60, 0]);
  expect([-50, 31, 900].map((offset) => nearestStop(offset, points.slice(0, 3)))).toEqual([0, 60, 120]);
  expect([crossedStop(0, 59, points), crossedStop(0, 200, points), crossedStop(120, 60, points)]).toEqual([-1, 1, 1]);
});

test('a lower marker that changes nothing goes back', () => {
  render(<RangeSelector label="radius" options={options} min={0} max={100} onChangeMax={jest.fn()} />);
  const { offset, onChange } = screen.UNSAFE_getAllByType(Marker)[0].props;
  act(() => {
    offset.set(120);
    onChange(2);
  });
  expect(offset.get()).toBe(0);
});

test('markers that are let go past each other at once end on one stop, and crossed values draw', () => {
  const handlers = { onChangeMin: jest.fn(), onChangeMax: jest.fn() };
  render(<RangeSelector label="price" options={options} min={0} max="infinity" {...handlers} />);
  const [lower, upper] = screen.UNSAFE_getAllByType(Marker);
  act(() => {
    lower.props.onChange(4);
    upper.props.onChange(1);
  });
  expect([handlers.onChangeMin.mock.calls, handlers.onChangeMax.mock.calls]).toEqual([[[200]], [[200]]]);

  screen.rerender(<RangeSelector label="price" options={options} min={100} max={50} {...handlers} />);
  expect(screen.getAllByRole('slider', { value: { text: '50' } })).toHaveLength(2);
});
