import { DEFAULT_HOME_TAB_FROM, getParsedHomeTabParams, getStringifiedHomeTabParams } from './homeTabParams';

const filters = {
  where: 'Boston',
  when: 'today',
  from: new Date('2026-07-04T00:00:00Z'),
  to: new Date('2026-07-05T00:00:00Z'),
  min: 20,
  max: 'infinity',
  coordinates: [-71.0589, 42.3601],
};

test('filters survive their way through the address', () => {
  const { data } = getStringifiedHomeTabParams(filters);
  expect(data).toMatchObject({ from: '2026-07-04T00:00:00.000Z', min: '20', coordinates: ['-71.0589', '42.3601'] });
  expect(getParsedHomeTabParams(data ?? {})).toEqual(filters);
});

test('an odd price is the usual one, and an odd date or day discards everything', () => {
  const raw = { where: 'Boston', from: '2026-07-04', to: '2026-07-05', min: '7', max: '7' };
  expect(getParsedHomeTabParams(raw)).toMatchObject({ where: 'Boston', when: 'this week', min: 0, max: 'infinity' });
  expect(getParsedHomeTabParams({ ...raw, from: 'soon' })).toMatchObject({
    where: 'Near Me',
    from: DEFAULT_HOME_TAB_FROM,
  });
  expect(getStringifiedHomeTabParams({ ...filters, when: 'someday' }).success).toBe(false);
});

test('a link needs no prices, and an empty one is free', () => {
  const raw = { where: 'Boston', from: '2026-07-04', to: '2026-07-05' };
  expect(getParsedHomeTabParams(raw)).toMatchObject({ where: 'Boston', min: 0, max: 'infinity' });
  expect(getParsedHomeTabParams({ ...raw, max: '' }).max).toBe(0);
});
