import AsyncStorage from '@react-native-async-storage/async-storage';
import { UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';
import { coverChargeForm } from './coverChargeForm';
import { readCoverCharges } from './coverCharges';

test.each([
  ['7', { amount: 7, title: '$7.00 Custom Amount' }],
  ['12,5', { amount: 12.5, title: '$12.50 Custom Amount' }],
  ['0.01', { amount: 0.01, title: '$0.01 Custom Amount' }],
  ['5000', { amount: 5000, title: '$5000.00 Custom Amount' }],
  ['5000.01', 'Amount must be $5,000 or less.'],
  ['', 'Price must be above $0.'],
  ['-3', 'Price must be above $0.'],
  ['1,250', UNCLEAR_AMOUNT],
  ['1.250', UNCLEAR_AMOUNT],
])('the amount "%s"', (amount, expected) => {
  const { data, error } = coverChargeForm({ currencySymbol: '$', isLimitRaised: false }).safeParse({
    amount,
    title: '',
  });
  expect(data ?? error.issues[0].message).toEqual(expected);
});

test('stored charges are read until they expire; what is no list is none', async () => {
  const charge = (expiration?: number) => ({ amount: 8, title: 'Coat check', expiration, createdAt: 1 });
  const stored = { past: charge(Date.now()), coming: charge(Date.now() + 60_000), zero: charge(0), none: charge() };
  await AsyncStorage.setItem('SellAtTheDoor_CoverCharges_one', JSON.stringify(stored));
  await AsyncStorage.setItem('SellAtTheDoor_CoverCharges_two', '{');
  expect([...(await readCoverCharges('one')).keys()]).toEqual(['coming', 'zero', 'none']);
  expect((await readCoverCharges('two')).size).toBe(0);
});
