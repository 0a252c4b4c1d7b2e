import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { onTouch, onTouchStart } from '@/ui/controls/click-outside/ClickOutsideRegistry';
import { EventVisualsPaletteOverrideProvider } from './EventVisualsContext';
import { EventVisualsTextInput } from './EventVisualsTextInput';

jest.mock('@/platform/input/touches', () => ({
  measureFrame: (_: unknown, report: (frame: object) => void) => report({ x: 100, y: 100, width: 50, height: 50 }),
}));

test('a tap outside takes the focus, but not the tap that has given it to a field that moved away meanwhile', () => {
  const field = createRef<TextInput>();
  render(
    <EventVisualsPaletteOverrideProvider accentColor="#FF8800">
      <EventVisualsTextInput ref={field} placeholder="Name" />
    </EventVisualsPaletteOverrideProvider>,
  );
  const blur = jest.spyOn(field.current as TextInput, 'blur');

  onTouchStart();
  fireEvent(screen.getByLabelText('Name'), 'focus');
  onTouch({ x: 0, y: 0 });
  expect(blur).not.toHaveBeenCalled();

  onTouchStart();
  onTouch({ x: 0, y: 0 });
  expect(blur).toHaveBeenCalledTimes(1);
});
