import { getInitials } from './getInitials';

test.each([
  ['ada okafor', 'AO'],
  ['Mary Jane Watson', 'MJ'],
  ['Ben ', 'B'],
  ['🎉 Party', '🎉P'],
  ['', ''],
])('"%s" has the initials "%s"', (name, initials) => expect(getInitials(name)).toBe(initials));
