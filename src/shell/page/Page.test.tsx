import { render, screen } from '@testing-library/react-native';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Page } from './Page';

jest.mock('@/ui/foundation/layout/usePlatform', () => ({ usePlatform: jest.fn() }));
jest.mock('./NativeHeader', () => ({ NativeHeader: () => null }));

const STATUS_BAR = 24;
const HEADER = 80;

const List = () => <Text>{`${usePageWrapperContext().headerPaddingTop}`}</Text>;

/** How far the list's first row stands below the top of the page: by the page's own padding, and by the list's. */
async function findTop(page: Partial<ComponentProps<typeof Page>>) {
  await render(
    <SafeAreaInsetsContext value={{ top: STATUS_BAR, bottom: 0, left: 0, right: 0 }}>
      <HeaderHeightContext value={HEADER}>
        <Page {...page}>
          <List />
        </Page>
      </HeaderHeightContext>
    </SafeAreaInsetsContext>,
  );
  const text = screen.getByText(/^\d+$/);
  const [area] = screen.root.findAll(({ type, props }) => String(type) === 'View' && props.style);
  const { paddingTop = 0, marginTop = 0 } = StyleSheet.flatten(area.props.style);
  return { page: paddingTop + marginTop, list: Number(text.props.children) };
}

test.each([
  ['below an opaque header', { headerTitle: 'Orders' }, { page: 0, list: 0 }, { page: 0, list: 0 }],
  [
    'under a transparent one',
    { headerTitle: 'Orders', headerTransparent: true },
    { page: HEADER, list: 0 },
    { page: 0, list: HEADER },
  ],
  [
    'where the page leaves that to its list',
    { headerTitle: 'Orders', headerTransparent: true, disableAndroidPadding: true },
    { page: 0, list: HEADER },
    { page: 0, list: HEADER },
  ],
  ['without a header', { headerTitle: ' ' }, { page: STATUS_BAR, list: 0 }, { page: 0, list: 0 }],
])('%s nothing is covered, and no room is left empty', async (_, page, onAndroid, onIOS) => {
  jest.mocked(usePlatform).mockReturnValue({ isAndroid: true, isIOS: false, isWeb: false, isDevice: true });
  expect(await findTop(page)).toEqual(onAndroid);
  screen.unmount();
  jest.mocked(usePlatform).mockReturnValue({ isAndroid: false, isIOS: true, isWeb: false, isDevice: true });
  expect(await findTop(page)).toEqual(onIOS);
});
