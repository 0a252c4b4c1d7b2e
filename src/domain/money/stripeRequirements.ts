/** The first rule that a requirement code matches names it. */
const LABELS: [RegExp, string][] = [
  [/^business_profile\.mcc$/, 'Business Industry'],
  [/^business_profile\.url$/, 'Business Website'],
  [/statement_descriptor/, 'Business Statement Descriptor (Business Name)'],
  [/tos_acceptance/, 'Terms of Service Acceptance'],
  [/^documents\.bank_account_ownership_verification\.files$/, 'Bank Account Ownership Verification'],
  [/business_model_verification\.form/, 'Business Model Verification Form'],
  [/^company\.name$/, 'Business Name'],
  [/company\.address/, 'Business Address'],
  [/^company\.phone$/, 'Business Phone Number'],
  [/^company\.tax_id$/, 'Business Tax ID'],
  [/^representative\.(first|last)_name$|^person_.*(first|last)_name$/, 'Business Representative Name'],
  [/representative\.dob|^person_.*dob/, 'Business Representative Date of Birth'],
  [/representative\.address|^person_.*address/, 'Business Representative Address'],
  [/^representative\.email$|^person_.*email$/, 'Business Representative Email'],
  [/^representative\.phone$|^person_.*phone$/, 'Business Representative Phone Number'],
  [/^person_.*id_number$/, 'Business Representative SSN Number'],
  [/^owners\.(first|last)_name$/, 'Business Owner Name'],
  [/^owners\.email$/, 'Business Owner Email'],
  [/^individual\.(first|last)_name$/, 'Name'],
  [/individual\.dob/, 'Date of Birth'],
  [/individual\.address/, 'Address'],
  [/^individual\.email$/, 'Email'],
  [/^individual\.phone$/, 'Phone Number'],
  [/^individual\.verification\.document$/, 'ID Verification'],
];

// Stripe asks for these too, but people give them on another screen, or never to us.
const SKIPPED =
  /^external_account$|^business_type$|^representative\.relationship\.title$|ssn_last_4|individual\.id_number/;

/** What Stripe still wants to know of an organization, in words and each thing once. */
export function parseStripeOnboardingRequirements(codes?: string[] | null): string[] {
  const labels = (codes ?? [])
    .filter((code) => !SKIPPED.test(code))
    .map((code) => LABELS.find(([pattern]) => pattern.test(code))?.[1] ?? code);
  return [...new Set(labels)];
}
