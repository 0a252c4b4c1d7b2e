import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { DebugContextProvider, useDebugContext } from './DebugContext';

async function start() {
  const { result } = renderHook(useDebugContext, { wrapper: DebugContextProvider });
  await act(async () => {});
  return result;
}

test('a broken record leaves the default, and a new one outlives a restart', async () => {
  await AsyncStorage.setItem('debug-config', '{"expose');
  const debug = await start();
  expect(debug.current).toMatchObject({ isDebugEnabled: true, config: { exposeNotifications: false } });

  await act(async () => debug.current.setConfig?.({ exposeNotifications: true }));
  expect(debug.current.config).toEqual({ exposeNotifications: true });
  expect((await start()).current.config).toEqual({ exposeNotifications: true });
});
