import { allPermissionKeys } from './permissions';

test('every permission is listed once', () => {
  expect(allPermissionKeys).toHaveLength(69);
  expect(new Set(allPermissionKeys).size).toBe(69);
});
