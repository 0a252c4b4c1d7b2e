/** What the stand-in for the payment sheet hands to the local server in place of a typed card. */
export const STAND_IN_CARDS = { good: 'pm_card_visa', declined: 'pm_card_chargeDeclined' };
