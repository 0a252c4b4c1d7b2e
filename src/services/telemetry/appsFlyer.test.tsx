/*
 * Checks the purchase event from the hook through the provider to a fake client. The client
 * arrives by a promise, so the same test sees the time before it is ready, a normal purchase and a
 * failing network.
 */
import { act, renderHook } from '@testing-library/react-native';
import { loadAppsFlyer } from '@/platform/vendors/appsFlyer';
import { AppsFlyerProvider } from './AppsFlyerProvider';
import { useTrackAppsflyerPurchase } from './useTrackAppsflyerPurchase';

jest.mock('@/platform/device/settings', () => ({ settings: { appsFlyerKey: 'key' } }));
jest.mock('@/platform/vendors/appsFlyer', () => ({ loadAppsFlyer: jest.fn() }));

test('a purchase is told once the client is ready, without the answers of the buyer', async () => {
  const client = { initSdk: jest.fn(), logEvent: jest.fn(), setCustomerUserId: jest.fn() };
  jest.mocked(loadAppsFlyer).mockResolvedValue(client);
  const { result } = renderHook(useTrackAppsflyerPurchase, { wrapper: AppsFlyerProvider });

  // The load hasn't settled yet, so this purchase is dropped and not queued: the later list holds
  // a single event.
  await result.current({ total: 25 });
  expect(client.logEvent).not.toHaveBeenCalled();

  // An empty async `act` lets the load settle and the provider render again with the client.
  await act(async () => {});
  await result.current({ total: 25, checkoutFieldsAndResponses: [{ response: 'Ada' }] });
  expect(client.logEvent.mock.calls).toEqual([['af_purchase', { total: 25 }]]);

  client.logEvent.mockRejectedValue(new Error('no network'));
  await expect(result.current({ total: 25 })).resolves.toBeUndefined();
});
