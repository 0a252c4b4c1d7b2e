const FOOTNOTE = 'Message and data rates may apply. Message frequency varies. Reply STOP to opt out, HELP for help.';

const agreeToTextsFrom = (sender: string) =>
  `I agree to receive recurring automated marketing text messages from ${sender} at the phone number I provided. Consent is not a condition of purchase. ${FOOTNOTE}`;

/** The sender of the platform's texts, and of those of organizations without a number. */
export const PLATFORM_SMS_SHORT_CODE = '55501';

export const VEXO_MESSAGING_AGREEMENT_STRING = agreeToTextsFrom('Vexo');
export const EVENT_MESSAGING_AGREEMENT_STRING = (groupName: string): string => agreeToTextsFrom(groupName);
export const VEXO_EVENT_MESSAGING_AGREEMENT_STRING = (groupName: string): string =>
  agreeToTextsFrom(`Vexo and ${groupName}`);
