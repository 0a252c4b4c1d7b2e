/**
 * An organizer's offer, such as "10% per order", written for those who will earn by it. The headline goes on from
 * "Invite friends, earn", and the detail from "Earn".
 */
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
