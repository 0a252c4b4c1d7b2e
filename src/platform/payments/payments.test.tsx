import { initPaymentSheet, type PaymentSheet, presentPaymentSheet } from '@stripe/stripe-react-native';
import { renderHook } from '@testing-library/react-native';
import type { DeferredSheetRequest } from './paymentSheet';
import { PaymentProvider, useDeferredPaymentSheet } from './payments';

jest.mock('@stripe/stripe-react-native', () => ({
  StripeProvider: ({ children }: { children: unknown }) => children,
  PaymentSheet: { CollectionMode: {}, CaptureMethod: {} },
  initPaymentSheet: jest.fn(async () => ({})),
  presentPaymentSheet: jest.fn(),
}));

const look = { isLight: true, cornerRadius: 8, colors: {} } as DeferredSheetRequest['look'];
const mode = { amount: 100, currencyCode: 'USD', captureMethod: 'Automatic' } as const;

test('the sheet of a typed card says why the server refused it', async () => {
  const { result } = renderHook(() => useDeferredPaymentSheet(), {
    wrapper: ({ children }) => (
      <PaymentProvider publishableKey="pk" urlScheme="vexo" merchantIdentifier="merchant">
        {children}
      </PaymentProvider>
    ),
  });
  const shown = jest.fn();
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    const [{ intentConfiguration }] = jest.mocked(initPaymentSheet).mock.lastCall as [PaymentSheet.SetupParams];
    await intentConfiguration?.confirmHandler?.({ id: 'pm' } as never, false, ({ error }) => {
      shown(error?.localizedMessage); // as on phones, which pass over `message`
    });
    return { error: { code: 'Canceled' as never, message: 'Closed' } };
  });
  const confirm = async () => ({ error: { code: 'Failed', message: 'The event is sold out' } }) as const;
  await result.current({ merchantName: 'Neon Harbour', look, mode, confirm });
  expect(shown).toHaveBeenCalledWith('The event is sold out');
});
