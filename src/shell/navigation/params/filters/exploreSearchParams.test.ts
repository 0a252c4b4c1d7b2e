import { getParsedParams, getStringifiedParams } from './exploreSearchParams';

test('what is written into a link is read from it again', () => {
  const filters = {
    sort: 'Newest',
    where: 'Miami',
    neighborhoods: ['brooklyn', 'queens'],
    from: new Date('2031-06-01T20:00:00Z'),
    min: 0,
    max: 50,
  } satisfies Parameters<typeof getStringifiedParams>[0];
  const { data: link = {} } = getStringifiedParams(filters);
  expect(link).toMatchObject({ neighborhoods: 'brooklyn,queens', min: '0' });
  expect(getParsedParams(link)).toEqual(filters);
});

test.each([{ neighborhoods: 'brooklyn,atlantis' }, { from: 'soon' }, { max: 'plenty' }])(
  'with %j the whole link counts for nothing',
  (bad) => expect(getParsedParams({ where: 'Miami', ...bad })).toEqual({}),
);
