import { getName, removeContactsWithVexoAccounts } from './addressBook';
import { cleanContact } from './cleanContact';

test.each([
  // as typed, the entry's country, the phone's, as sent
  ['(212) 555-0144', undefined, 'US', '+12125550144'],
  ['347 234 5678', undefined, 'IT', '+393472345678'],
  ['347 234 5678', undefined, undefined, undefined],
  ['+1 212 555 0144', 'us', 'GB', '+12125550144'],
  ['07911 123456', 'gb', 'US', '+447911123456'],
  ['+44 7912 654321', undefined, 'US', '+447912654321'],
  ['020 7946 0958', undefined, 'GB', '+442079460958'],
  ['91234 56789', 'in', 'US', '+919123456789'],
  ['911', undefined, 'US', undefined],
  ['ask Sam', undefined, 'US', undefined],
])('%s of %s on a phone in %s is %s', (number, countryCode, region, sent) => {
  const { phoneNumbers } = cleanContact({ emails: [], phoneNumbers: [{ number, countryCode }] }, region);
  expect(phoneNumbers[0]).toBe(sent);
});

test.each([
  [{ name: 'Mum', firstName: 'Ann', lastName: 'Lee' }, 'Mum'],
  [{ name: '', firstName: 'Ann', lastName: 'Lee' }, 'Ann Lee'],
  [{ firstName: 'Ann' }, 'No Name'],
])('%j is called %s', (contact, name) => expect(getName(contact)).toBe(name));

test('only who has an address, and an account under none of them, is left to invite', () => {
  const book = [
    { name: 'Second address', emails: ['old@example.com', 'Vera@example.com'], phoneNumbers: ['+12125550107'] },
    { name: 'No address', emails: [], phoneNumbers: [] },
    { name: 'Sam', emails: ['a@example.com', 'b@example.com'], phoneNumbers: ['+12125550108'] },
  ];
  expect(removeContactsWithVexoAccounts(book, new Set(['vera@example.com']))).toEqual([
    { name: 'Sam', contact: { email: 'a@example.com', phone: '+12125550108' } },
  ]);
});
