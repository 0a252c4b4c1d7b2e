type Guest = Partial<Record<'firstName' | 'lastName' | 'phone' | 'email', unknown>>;

const textOf = (field: unknown) => (typeof field === 'string' ? field.toLowerCase() : '');

/** `query` is in lower case. */
export const searchFilter = ({ firstName, lastName, phone, email }: Guest, query: string) =>
  [`${textOf(firstName)} ${textOf(lastName)}`, textOf(phone), textOf(email)].some((text) => text.includes(query));
