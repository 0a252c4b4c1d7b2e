import { describeOffer } from './describeOffer';

test.each([
  ['10% per order', '10% on their orders', '10% per order amount placed by friends'],
  ['$5 on the total order', '$5 on their orders', '$5 on the total order amount placed by friends'],
  ['$2 for each they purchase', '$2 for each they purchase', '$2 for each ticket purchased by friends'],
  ['a free drink', 'a free drink', 'a free drink'],
])('%s', (offer, headline, detail) => {
  expect(describeOffer(offer)).toEqual({ headline, detail });
});
