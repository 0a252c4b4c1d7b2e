/** An organizer's offer, written for those who will earn by it: "10% per order". */
export function describeOffer(offer: string) {
  const scope = ['per order', 'on the total order'].find((phrase) => offer.includes(phrase));
  return {
    headline: scope ? offer.replace(scope, 'on their orders') : offer,
    detail: offer
      .replace('they purchase', 'ticket purchased by friends ')
      .replace('order', 'order amount placed by friends ')
      .trimEnd(),
  };
}
