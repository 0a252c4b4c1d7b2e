/** Names what is filled in, such as "Email, Phone". */
export const buildLabelString = (items: { label: string; value?: string | null }[]) =>
  items.flatMap(({ label, value }) => (value ? label : [])).join(', ') || 'None Chosen';
