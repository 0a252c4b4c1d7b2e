import { forgetTyped, keepTyped, withTyped } from './typedAnswers';

const form = { personId: 'ben', eventId: 'lanterns', cartId: '1' };
const typed = (which: object) => withTyped({ ...form, cartId: 'next', ...which }).answers;

test('what was typed waits for its person at its event, until it is ordered', () => {
  keepTyped({ ...form, answers: { wish: 'Be kind' } });
  keepTyped({ ...form, eventId: 'supper', cartId: '2', answers: { diet: 'Nuts' } });
  expect([typed({}), typed({ eventId: 'supper' })]).toEqual([{ wish: 'Be kind' }, { diet: 'Nuts' }]);
  expect(typed({ personId: 'ada' })).toBeUndefined();

  forgetTyped('1');
  keepTyped({ ...form, answers: { wish: 'Be kind' } }); // the form of an RSVP closes after its order
  expect([typed({}), typed({ eventId: 'supper' })]).toEqual([undefined, { diet: 'Nuts' }]);

  keepTyped({ ...form, personId: 'ada', cartId: '3', answers: { wish: 'Peace' } });
  expect([typed({ eventId: 'supper' }), typed({ personId: 'ada' })]).toEqual([undefined, { wish: 'Peace' }]);
});
