import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { onTouch } from '@/ui/controls/click-outside/ClickOutsideRegistry';
import { EventVisualsPaletteOverrideProvider } from './EventVisualsContext';
import { EventVisualsTextInput } from './EventVisualsTextInput';

const mockMeasuring: (() => void)[] = [];
jest.mock('@/platform/input/touches', () => ({
  measureFrame: (_: unknown, report: (frame: object) => void) =>
    mockMeasuring.push(() => report({ x: 100, y: 100, width: 50, height: 50 })),
}));

test('a tap outside takes the focus, but not one from before the field had it', () => {
  const field = createRef<TextInput>();
  render(
    <EventVisualsPaletteOverrideProvider accentColor="#FF8800">
      <EventVisualsTextInput ref={field} placeholder="Name" />
    </EventVisualsPaletteOverrideProvider>,
  );
  const blur = jest.spyOn(field.current as TextInput, 'blur');
  const judgeTaps = () => mockMeasuring.splice(0).map((judge) => judge());

  onTouch({ x: 0, y: 0 });
  fireEvent(screen.getByLabelText('Name'), 'focus');
  judgeTaps();
  expect(blur).not.toHaveBeenCalled();

  onTouch({ x: 0, y: 0 });
  judgeTaps();
  expect(blur).toHaveBeenCalledTimes(1);
});
