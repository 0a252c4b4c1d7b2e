import { z } from 'zod';
import { withSchema } from './withSchema';

const schema = z.object({ a: z.object({ b: z.number() }), c: z.string().toLowerCase() });

test('withSchema gives tidied data, or names every faulty path', () => {
  expect(withSchema([{ a: { b: 1 }, c: 'X' }], schema)).toEqual([{ a: { b: 1 }, c: 'x' }]);
  expect(withSchema([], schema)).toEqual([]);
  expect(() => withSchema({ a: { b: '' } }, schema)).toThrow('Failed validation: Invalid data at paths: "a.b", "c"');
  expect(() => withSchema([{ a: { b: '' }, c: '' }], schema)).toThrow('"0.a.b"');
});
