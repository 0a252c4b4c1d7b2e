import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import * as platform from '@/platform/dialogs/contextMenu';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { VexoContextMenu } from './VexoContextMenu';

const mockShowSheet = jest.fn();
jest.mock('./ActionSheetProvider', () => ({
  actionSheetRef: { current: { showActionSheetWithOptions: (...sheet: unknown[]) => mockShowSheet(...sheet) } },
}));
jest.mock('@/platform/dialogs/contextMenu', () => ({ __esModule: true, SystemMenu: null }));
let mockIsAndroid = true;
jest.mock('@/ui/foundation/layout/usePlatform', () => ({ usePlatform: () => ({ isAndroid: mockIsAndroid }) }));

const onPress = jest.fn();
afterEach(() => {
  onPress.mockClear();
  jest.restoreAllMocks();
});

function longPressFlyer() {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <VexoContextMenu actions={[{ title: 'Edit' }, { title: 'Delete' }]} onPress={onPress}>
        <Pressable role="button" onPress={() => {}} />
      </VexoContextMenu>
    </SafeAreaInsetsContext>,
  );
  fireEvent(screen.getByRole('button'), 'longPress');
}

test.each([
  ['Delete', [{ nativeEvent: { name: 'Delete', index: 1, indexPath: [1] } }]],
  ['Cancel', []],
])('without a menu of the system, an action sheet takes "%s"', (choice, events) => {
  mockShowSheet.mockImplementation(({ options }, choose) => choose(options.indexOf(choice)));
  longPressFlyer();
  expect(onPress.mock.calls.flat()).toEqual(events);
});

const MenuThatChoosesAtOnce: typeof platform.SystemMenu = ({ ref, actions, onPressAction, children }) => {
  useImperativeHandle(ref, () => ({ show: () => onPressAction?.({ nativeEvent: { event: actions[0].id ?? '' } }) }));
  return <View>{children}</View>;
};

test("Android's menu opens from an element that takes the touch itself", () => {
  jest.replaceProperty(platform, 'SystemMenu', MenuThatChoosesAtOnce);
  longPressFlyer();
  expect(onPress).toHaveBeenCalledWith({ nativeEvent: { name: 'Edit', index: 0, indexPath: [0] } });
});

test('on an iPhone the system sees the long press, and the element takes it for no press', async () => {
  mockIsAndroid = false;
  jest.replaceProperty(platform, 'SystemMenu', ({ children }) => <View>{children}</View>);
  const openEvent = jest.fn();
  render(
    <VexoContextMenu actions={[{ title: 'Hide' }]}>
      <Pressable role="button" onPress={openEvent} />
    </VexoContextMenu>,
  );
  await userEvent.longPress(screen.getByRole('button'));
  expect(openEvent).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button'));
  expect(openEvent).toHaveBeenCalled();
});
