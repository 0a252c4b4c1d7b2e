import { isSamePassword, readCode } from './secrets';

test.each([
  [' 123 456\n', '123456'],
  ['١٢٣٤٥٦', '123456'],
  ['door 01', 'door01'],
])('"%s" is the code %s', (typed, code) => expect(readCode(typed)).toBe(code));

test.each([
  ['moonflower ', 'moonflower', true],
  ['moonflower', 'moonflower ', true],
  ["it's on", 'it’s on', true],
  ['Moonflower', 'moonflower', false],
  ['', ' ', false],
  [undefined, 'moonflower', false],
])('"%s" opens what "%s" locks: %s', (typed, password, opens) => expect(isSamePassword(typed, password)).toBe(opens));
