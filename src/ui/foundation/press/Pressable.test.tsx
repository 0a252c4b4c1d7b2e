import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PressableProps } from 'react-native';
import { Pressable } from './Pressable';

test.each<[string, PressableProps, number[], number[]]>([
  ['an icon reaches out on all sides', {}, [20, 17], [12, 14]],
  ['a low row reaches up and down only', {}, [300, 36], [0, 4]],
  ['a large button leaves its neighbours alone', {}, [300, 50], [0, 0]],
  ['a wider reach that was asked for stays', { hitSlop: 8 }, [20, 40], [12, 8]],
  ['what has shrunk to nothing takes nothing', {}, [0, 0], [0, 0]],
])('%s', (_, props, [width, height], [x, y]) => {
  render(<Pressable role="button" {...props} />);
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width, height } } });
  expect(screen.getByRole('button').props.hitSlop).toEqual({ left: x, right: x, top: y, bottom: y });
});
