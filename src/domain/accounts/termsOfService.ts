/** The agreements that a user can accept. */
export const TermsOfServiceKeys = [
  'event_export_marketing_acknowledgement',
  'mailchimp_export_marketing_acknowledgement',
  'terms_of_service',
  'organizer_terms_of_service',
] as const;

export const ACCEPT_TERMS_OF_SERVICE_UI = {
  TITLE: 'Updates to our Terms of Service',
  DESCRIPTION: "We've updated our Terms of Service. To continue using Vexo, accept the terms below.",
  ACCESSIBILITY_DESCRIPTION: 'Review and accept the updated Terms of Service to continue using Vexo.',
  TERMS_LINK_TEXT: 'Terms of Service',
  CHECKBOX_LABEL: 'I agree to the updated Terms',
  SUBMIT_WITH_DATE: (date: string) => `By pressing Submit & close, you accept the terms effective ${date}.`,
  SUBMIT_WITHOUT_DATE: 'By pressing Submit & close, you accept the updated terms.',
  BUTTON_SUBMIT: 'Submit & close',
  BUTTON_SUBMITTING: 'Submitting...',
} as const;
