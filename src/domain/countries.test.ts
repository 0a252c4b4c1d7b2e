import {
  countryCanInstantPayout,
  getBankIdentifiers,
  getCountryFromCurrency,
  getCurrencyFromCountry,
  getSupportedCountryCode,
} from './countries';

test('countries, their currencies and their bank accounts', () => {
  const currencies = ['DE', undefined, '', 'FR', 'us'].map(getCurrencyFromCountry);
  expect(currencies).toEqual(['EUR', 'USD', 'USD', undefined, undefined]);
  expect(getCountryFromCurrency('EUR')).toBe('ES');
  expect(['USD', 'GBP', 'EUR', 'constructor'].map(countryCanInstantPayout)).toEqual([true, true, false, false]);
  expect(getBankIdentifiers('GT')).toEqual(['IBAN', 'BIC']);
  expect([getSupportedCountryCode('us'), getSupportedCountryCode('FR', 'IT')]).toEqual(['US', 'IT']);
});
