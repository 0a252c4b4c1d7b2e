import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { localServer, renderInApp } from '../../../test/localServer';
import { AppVersionUpdateModal } from './AppVersionUpdateModal';

const Screen = () => (
  <>
    <Text onPress={useBottomSheetModal().dismissAll}>Home</Text>
    <AppVersionUpdateModal />
  </>
);

async function start(config: object) {
  localServer.world.switches.dynamicConfigs.app_update_config = { ...config };
  renderInApp(<Screen />);
  await screen.findByText('Home');
}

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => openURL.mockClear());

test.each([{}, { show: false }, { show: 'true' }])('%j asks for nothing', async (config) => {
  await start(config);
  expect(screen.queryByText('New version available')).toBeNull();
});

test('an update can be put off', async () => {
  await start({ show: true });
  expect(screen.getByText(/^A new version of the .+ app is now available\. /)).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('New version available')).toBeNull();
});

test('a forced update stays in the way', async () => {
  await start({ show: true, forceUpdate: true, headerText: 'Update now' });
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Update now')).toBeVisible();

  fireEvent.press(screen.getByText('Home')); // stands for a sheet of the screen that takes the place of this one
  expect(screen.getByText('Update now')).toBeVisible();
});
