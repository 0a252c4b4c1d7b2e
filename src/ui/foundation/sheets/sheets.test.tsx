import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { NavigationContext } from 'expo-router/react-navigation';
import { type PropsWithChildren, type ReactElement, useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { onBrowserBack } from '@/platform/input/browserBack';
import { SheetHost } from '../../../../test/SheetHost';
import {
  BottomSheet,
  BottomSheetContent,
  type BottomSheetContentProps,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetOpenTrigger,
  BottomSheetView,
} from './BottomSheet';
import { LegacyBottomSheet } from './LegacyBottomSheet';
import { useImperativeBottomSheet } from './useImperativeBottomSheet';

jest.mock('expo-router', () => ({ ...jest.requireActual('expo-router'), useIsFocused: jest.fn(() => true) }));
jest.mock('@/platform/input/browserBack', () => ({ onBrowserBack: jest.fn(() => () => {}) }));

const renderSheets = (element: ReactElement) => render(element, { wrapper: SheetHost });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressBackdrop = () => fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));

const Sheet = ({ children, ...content }: BottomSheetContentProps & PropsWithChildren) => (
  <BottomSheet>
    <BottomSheetOpenTrigger>
      <Text>Open</Text>
    </BottomSheetOpenTrigger>
    <BottomSheetContent {...content}>
      <BottomSheetHeader>
        <Text>Filters</Text>
      </BottomSheetHeader>
      <BottomSheetView>
        <Text>Content</Text>
      </BottomSheetView>
    </BottomSheetContent>
  </BottomSheet>
);

test.each([
  ['its header', () => press('Close')],
  ['its backdrop', pressBackdrop],
])('a sheet opens by its trigger and closes by %s', (_, close) => {
  const onChange = jest.fn();
  renderSheets(<Sheet onChange={onChange} />);
  expect(screen.queryByText('Content')).toBeNull();
  press('Open');
  expect(screen.getByText('Content')).toBeVisible();
  close();
  expect(screen.queryByText('Content')).toBeNull();
  expect(onChange.mock.calls.map(([index]) => index)).toEqual([0, -1]);
});

test('a sheet that is sent back before it came to rest reports its close all the same', () => {
  const onChange = jest.fn();
  renderSheets(<Sheet onChange={onChange} />);
  fireEvent(screen.UNSAFE_getByType(BottomSheetModal), 'dismiss');
  expect(onChange.mock.calls).toEqual([[-1]]);
});

test('a sheet that must stay ignores its backdrop', () => {
  renderSheets(<Sheet backdropProps={{ pressBehavior: 'none' }} />);
  press('Open');
  pressBackdrop();
  expect(screen.getByText('Content')).toBeVisible();
});

test("a browser's Back takes a sheet along with its page, and leaves one on a page that it has led to", async () => {
  const page = { isFocused: jest.fn(() => true) };
  renderSheets(
    <NavigationContext value={page as never}>
      <Sheet />
    </NavigationContext>,
  );
  press('Open');
  const goBack = () =>
    act(async () => {
      for (const [listener] of jest.mocked(onBrowserBack).mock.calls) listener();
      await new Promise((resolve) => setTimeout(resolve));
    });
  await goBack();
  expect(screen.getByText('Content')).toBeVisible();
  page.isFocused.mockReturnValue(false);
  await goBack();
  expect(screen.queryByText('Content')).toBeNull();
});

let mounted = 0;
function Counted({ label }: { label: string }) {
  const [own] = useState(() => ++mounted);
  return <Text>{`${label} ${own}`}</Text>;
}

test('a footer written in place follows the screen and keeps its state', () => {
  const withFooter = (label: string) => (
    <Sheet
      footerComponent={(props) => (
        <BottomSheetFooter bottomSheetFooterProps={props}>
          <Counted label={label} />
        </BottomSheetFooter>
      )}
    />
  );
  const { rerender } = renderSheets(withFooter('Save'));
  press('Open');
  expect(screen.getByText('Save 1')).toBeVisible();
  rerender(withFooter('Saving'));
  expect(screen.getByText('Saving 1')).toBeVisible();
});

function OrderScreen({ onClose }: { onClose: () => void }) {
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useImperativeBottomSheet({ onClose });
  return (
    <>
      <Text onPress={openBottomSheet}>open</Text>
      <Text onPress={dismissBottomSheet}>dismiss</Text>
      <BottomSheet>
        <Text>Order</Text>
      </BottomSheet>
    </>
  );
}

test('an imperative sheet reports its close once, and never that it was closed at first', () => {
  const onClose = jest.fn();
  renderSheets(<OrderScreen onClose={onClose} />);
  fireEvent.press(screen.getByText('open'));
  expect(screen.getByText('Order')).toBeVisible();
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('dismiss'));
  expect(screen.queryByText('Order')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('LegacyBottomSheet follows its boolean and asks to be closed', () => {
  const onClose = jest.fn();
  const sheet = (isOpen: boolean) => (
    <LegacyBottomSheet isOpen={isOpen} onClose={onClose} snapPoints={['80%']} dismissOnTapOutside>
      <Text>Guests</Text>
    </LegacyBottomSheet>
  );
  render(sheet(false));
  expect(screen.queryByText('Guests')).toBeNull();
  screen.rerender(sheet(true));
  expect(screen.getByText('Guests')).toBeVisible();
  pressBackdrop();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('LegacyBottomSheet leaves the Back button to a screen that lies over its own', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const sheet = () => (
    <LegacyBottomSheet isOpen snapPoints={['80%']} dismissOnTapOutside>
      <Text>Guests</Text>
    </LegacyBottomSheet>
  );
  render(sheet());
  jest.mocked(useIsFocused).mockReturnValueOnce(false);
  screen.rerender(sheet());
  expect([listen.mock.calls.length, remove.mock.calls.length]).toEqual([1, 1]);
});
