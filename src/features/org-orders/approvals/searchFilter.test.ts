import { searchFilter } from './ApproveGuestsHeader';

const tess = { firstName: 'Tess', lastName: 'O’Connor', phone: '+447911123456', email: 'tess@example.com' };

test.each([
  ["o'connor tess ", true],
  ['TESS@', true],
  ['07911 123456', true],
  ['+44 7911', true],
  ['(79) 11', true],
  ['', true],
  ['7912', false],
  ['tess rivera', false],
])('among those who wait, "%s" finds Tess: %s', (search, isFound) => expect(searchFilter(tess, search)).toBe(isFound));
